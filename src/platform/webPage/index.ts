import { PhoneWebPage } from "./PhoneWebPage";
import type { WebPageView } from "./types";

export { isSecure } from "./addresses";

export const WebPage: WebPageView = PhoneWebPage;
