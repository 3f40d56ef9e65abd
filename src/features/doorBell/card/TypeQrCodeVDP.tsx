import type { WidgetProps } from "@/device/contract";
import { QrCodeVDPWidgetView } from "./QrCodeVDPWidgetView";

export function TypeQrCodeVDP({ itemId }: WidgetProps) {
  return <QrCodeVDPWidgetView itemId={itemId} />;
}
