import { useAppGlobal } from "@/app/contexts/AppContext";
import { getTypeNameMapped } from "./displayType";
import type { Widget, WidgetProps } from "./types";
import { objectWidgets } from "./widgets";

interface TypeDynamicProps extends Omit<WidgetProps, "newIcon"> {
  /** The first key to try. */
  type?: string;
  /** Picks the disconnected layer instead of the widget. */
  disconnected?: boolean;
}

function findWidget(...keys: (string | undefined)[]): Widget | undefined {
  const key = keys.find((name) => name !== undefined && Object.hasOwn(objectWidgets, name));
  return key === undefined ? undefined : objectWidgets[key];
}

/** The widget that the registry has for a device. */
export function TypeDynamic({ type, disconnected = false, itemId, uObject }: TypeDynamicProps) {
  const { getObjectMapped } = useAppGlobal();
  if (disconnected) {
    const Layer = findWidget(type, "Default_disconnected");
    return Layer ? <Layer itemId={itemId} uObject={uObject} /> : null;
  }
  const displayType = getTypeNameMapped(uObject, getObjectMapped);
  const Body = findWidget(type, displayType, uObject.objectDatas?.className, "TypeDefault");
  return Body ? <Body newIcon="empty" itemId={itemId} uObject={uObject} /> : null;
}
