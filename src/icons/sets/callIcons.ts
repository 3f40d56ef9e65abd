import { iconTable } from "../kit/iconTable";

export const callIcons = iconTable();
export const archiveIcons = iconTable();
