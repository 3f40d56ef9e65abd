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
  // Whoever connects a board finishes that, whatever becomes of its first record.
  return typeName?.endsWith("ToConnect") ? undefined : (itemId ?? params?.itemId);
}

interface LayoutProps {
  route: { params?: object };
  children: ReactElement;
}

/** How the stacks of the devices' pages hold each of them. */
export function devicePageLayout({ route, children }: LayoutProps) {
  const itemId = deviceOf(route.params);
  return (
    <>
      {itemId !== undefined && <LeaveWhenGone key={itemId} itemId={itemId} />}
      {screenLayout({ children })}
    </>
  );
}
