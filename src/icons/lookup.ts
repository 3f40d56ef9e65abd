import { emptyIcon, type IconTable } from "./kit/iconTable";
import { appIcons } from "./sets/appIcons";
import { objectIcons } from "./sets/objectIcons";
import { objectStatusIcons } from "./sets/objectStatusIcons";

/** Returns an icon's SVG document. `name` has no extension; interface icons come first, then states, then devices. */
export function useIcon(name: string): string {
  return appIcons[name] || objectStatusIcons[name] || objectIcons[name] || emptyIcon;
}

/** "KavelaWirePilotComfort-1.svg" names the icon "KavelaWirePilotComfort-1". */
export function iconNameOf(img: string): string {
  const dot = img.lastIndexOf(".");
  return dot < 0 ? img : img.slice(0, dot);
}

/** The overlay of each status image, under the image's file name. */
export function getStatusesIcons(images: ReadonlyArray<string | null | undefined>): IconTable {
  const overlays: Record<string, string> = Object.create(null);
  for (const image of images) {
    if (!image) continue;
    const [stem = ""] = image.split(".", 1);
    overlays[image] = objectStatusIcons[stem] || emptyIcon;
  }
  return overlays;
}

interface IconSubject {
  uniType?: string;
  typeName?: string;
  img?: string;
}

interface ObjectsMap {
  products?: Record<string, { mapTo?: string }>;
}

/** The icon name of a device record: its type's own icon, else the picture that the record names. */
export function getObjectIcon(record: IconSubject, objectsMap: ObjectsMap): string | undefined {
  const type = record.uniType || record.typeName;
  if (!type) return record.img;
  const mapped = objectsMap.products?.[type]?.mapTo || type;
  return objectIcons[mapped] ? `${mapped}.svg` : record.img;
}
