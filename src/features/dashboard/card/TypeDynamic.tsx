import { findEntry } from "@/config/findEntry";
import type { WidgetProps } from "@/device/contract";
import { deviceTables } from "@/device/deviceTables";
import { getTypeNameMapped } from "@/device/displayType";
import { useAppGlobal } from "@/shell/AppContext";

interface TypeDynamicProps extends Omit<WidgetProps, "newIcon"> {
  /** The key of `deviceTables.cards` to try first. */
  type?: string;
  /** Picks the disconnected layer instead of the widget. */
  disconnected?: boolean;
}

/** The widget that `deviceTables` has for a device. */
export function TypeDynamic({ type, disconnected = false, itemId, uObject }: TypeDynamicProps) {
  const { getObjectMapped } = useAppGlobal();
  if (disconnected) {
    const Layer = findEntry(deviceTables.cards, type, "Default_disconnected");
    return Layer ? <Layer itemId={itemId} uObject={uObject} /> : null;
  }
  const displayType = getTypeNameMapped(uObject, getObjectMapped);
  const Body = findEntry(
    deviceTables.cards,
    type,
    displayType,
    uObject.objectDatas?.className,
    "TypeDefault",
  );
  return Body ? <Body newIcon="empty" itemId={itemId} uObject={uObject} /> : null;
}
