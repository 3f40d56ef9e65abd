import { useAppGlobal } from "@/app/contexts/AppContext";
import { findEntry } from "@/config/findEntry";
import { getTypeNameMapped } from "./displayType";
import type { WidgetProps } from "./types";
import { objectWidgets } from "./widgets";

interface TypeDynamicProps extends Omit<WidgetProps, "newIcon"> {
  /** The first key to try. */
  type?: string;
  /** Picks the disconnected layer instead of the widget. */
  disconnected?: boolean;
}

/** The widget that the registry has for a device. */
export function TypeDynamic({ type, disconnected = false, itemId, uObject }: TypeDynamicProps) {
  const { getObjectMapped } = useAppGlobal();
  if (disconnected) {
    const Layer = findEntry(objectWidgets, type, "Default_disconnected");
    return Layer ? <Layer itemId={itemId} uObject={uObject} /> : null;
  }
  const displayType = getTypeNameMapped(uObject, getObjectMapped);
  const Body = findEntry(objectWidgets, type, displayType, uObject.objectDatas?.className, "TypeDefault");
  return Body ? <Body newIcon="empty" itemId={itemId} uObject={uObject} /> : null;
}
