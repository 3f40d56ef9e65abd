import { iconTable } from "../kit/iconTable";

export const objectStatusIcons = iconTable();
