export { TypeQrCodeVDP } from "./card/TypeQrCodeVDP";
export { QrCodeVDPCall } from "./page/QrCodeVDPCall";
