import type { ReactElement } from "react";
import { LeaveWhenGone } from "@/device/page/LeaveWhenGone";
import type { RecordId } from "@/records/types";
import { screenLayout } from "@/shell/navigation/screenLayout";

interface DeviceParams {
  itemId?: RecordId;
  typeName?: string;
  params?: { itemId?: RecordId };
}

function deviceOf({ itemId, typeName, params }: DeviceParams = {}) {
  // A board's installation goes on even if its first record is deleted.
  return typeName?.endsWith("ToConnect") ? undefined : (itemId ?? params?.itemId);
}

interface LayoutProps {
  route: { params?: object };
  children: ReactElement;
}

/** The layout of each page about a device. The page closes once the device is gone. */
export function devicePageLayout({ route, children }: LayoutProps) {
  const itemId = deviceOf(route.params);
  return (
    <>
      {itemId !== undefined && <LeaveWhenGone key={itemId} itemId={itemId} />}
      {screenLayout({ children })}
    </>
  );
}
