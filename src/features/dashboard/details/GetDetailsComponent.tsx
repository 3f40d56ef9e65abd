import type { RecordId } from "@/cloud/types";
import { findEntry } from "@/config/findEntry";
import { detailsPages, level3Pages, type RoutedPage } from "../registry/routedPages";
import { ProductDetailsScreen } from "./ProductDetailsScreen";

interface DetailsRouteProps {
  route: { params?: { itemId?: RecordId; typeName?: string; appName?: string } };
}

function openPage(pages: Record<string, RoutedPage>, { route }: DetailsRouteProps) {
  const { itemId, typeName, appName } = route.params ?? {};
  const Page = findEntry(pages, appName, typeName);
  return Page ? <Page itemId={itemId} /> : <ProductDetailsScreen route={route} />;
}

export const GetDetailsComponent = (props: DetailsRouteProps) => openPage(detailsPages, props);
export const getDetailsLevel3Component = (props: DetailsRouteProps) => openPage(level3Pages, props);
