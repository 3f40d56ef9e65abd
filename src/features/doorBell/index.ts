export { TypeQrCodeVDP } from "./card/TypeQrCodeVDP";
