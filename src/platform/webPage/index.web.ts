export { FramedPage as WebPage } from "./FramedPage.web";
