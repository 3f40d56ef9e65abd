export { PhoneWebPage as WebPage } from "./PhoneWebPage";
