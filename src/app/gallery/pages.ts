export { GalleryScreen } from "./GalleryScreen";
export { PlainListScreen } from "./PlainListScreen";
