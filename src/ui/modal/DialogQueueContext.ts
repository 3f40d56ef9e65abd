import { createContext } from "react";
import type { DialogQueue } from "./DialogQueue";

export const DialogQueueContext = createContext<DialogQueue | null>(null);
