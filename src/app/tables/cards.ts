import type { Widget } from "@/device/contract";
import { DefaultDisconnected } from "@/device/page/DisconnectedLayer";
import { TypeDefault } from "@/features/dashboard";
import { entriesOf } from "./kinds";

const layers = Object.entries(entriesOf(({ disconnectedLayer }) => disconnectedLayer));

/** Widget by type name, display type or class name. A key that ends in "_disconnected" names a disconnected layer. */
export const cards: Record<string, Widget> = {
  TypeDefault,
  ...entriesOf(({ card }) => card),

  Default_disconnected: DefaultDisconnected,
  ...Object.fromEntries(layers.map(([type, layer]) => [`${type}_disconnected`, layer])),
};
