export { readBell } from "./bellData";
export { useBellPicture } from "./bellPicture";
export { TypeQrCodeVDP } from "./card/TypeQrCodeVDP";
export { QrCodeVDPCall } from "./page/QrCodeVDPCall";
