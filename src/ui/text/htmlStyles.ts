import { phoneOS } from "@/platform/phoneOS";
import { boldFamily, regularFamily } from "../fonts/families";
import type { HTMLBaseStyle } from "../html/tagStyles";

/** The fonts of the tags in HTML texts, handed to `initHTMLText` at start. */
export const htmlBaseStyle: HTMLBaseStyle = {
  p: { fontFamily: regularFamily },
  b: { fontFamily: boldFamily, ...(phoneOS() === "ios" && { fontWeight: "bold" }) },
};

/** The look of `H2` for content that takes CSS. */
export const H2_HTML_STYLE = "font-size:20px;line-height:27px;font-family:Source Sans Pro;";
