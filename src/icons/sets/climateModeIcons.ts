import { iconTable } from "../kit/iconTable";

export const climateModeIcons = iconTable();
