import { zhCN } from "date-fns/locale/zh-CN";
import type { LanguageTexts } from "../types";

/** Chinese phones read English texts, with dates of their own. */
export const texts: LanguageTexts = { dates: zhCN, tables: [] };
