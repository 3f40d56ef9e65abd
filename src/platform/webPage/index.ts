import { PhoneWebPage } from "./PhoneWebPage";
import type { WebPageView } from "./types";

export const WebPage: WebPageView = PhoneWebPage;
