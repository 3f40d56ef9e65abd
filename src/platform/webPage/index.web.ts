import { FramedPage } from "./FramedPage.web";
import type { WebPageView } from "./types";

export const WebPage: WebPageView = FramedPage;
