/*
 * Binds react-redux's hooks to this store's types, so that callers needn't annotate them.
 */
import { useDispatch, useSelector } from "react-redux";
import type { RootState } from "./state";
import type { AppDispatch } from "./types";

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
