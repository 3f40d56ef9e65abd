import { iconTable } from "../kit/iconTable";

export const objectIcons = iconTable();
