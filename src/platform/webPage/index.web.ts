import { FramedPage } from "./FramedPage.web";
import type { WebPageView } from "./types";

export { isSecure } from "./addresses";

export const WebPage: WebPageView = FramedPage;
