import { iconTable } from "../kit/iconTable";

export const appIcons = iconTable();
