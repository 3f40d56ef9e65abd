import { findEntry } from "@/config/findEntry";
import type { RoutedPage } from "@/device/contract";
import { deviceTables } from "@/device/deviceTables";
import type { RecordId } from "@/records/types";
import { ProductDetailsScreen } from "./ProductDetailsScreen";

interface DetailsRouteProps {
  route: { params?: { itemId?: RecordId; typeName?: string; appName?: string } };
}

function openPage(pages: Record<string, RoutedPage>, { route }: DetailsRouteProps) {
  const { itemId, typeName, appName } = route.params ?? {};
  const Page = findEntry(pages, appName, typeName);
  return Page ? <Page itemId={itemId} /> : <ProductDetailsScreen route={route} />;
}

export const GetDetailsComponent = (props: DetailsRouteProps) => openPage(deviceTables.detailsPages, props);
export const getDetailsLevel3Component = (props: DetailsRouteProps) =>
  openPage(deviceTables.level3Pages, props);
