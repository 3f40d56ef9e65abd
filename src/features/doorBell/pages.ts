export { readBell } from "./bellData";
export { useBellPicture } from "./bellPicture";
export { QrCodeVDPCall } from "./page/QrCodeVDPCall";
