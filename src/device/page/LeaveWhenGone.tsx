import { StackActions, useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";

/** Whether somebody has deleted the device elsewhere since it was first seen here. */
export function useIsGone(itemId: RecordId | undefined): boolean {
  const isHere = useAppSelector((state) => getObjectById(state, itemId) !== undefined);
  const isSignedIn = useAppSelector((state) => state.user.loggedIn);
  // An alert may lead here before the cloud has told of the device.
  const [seen, setSeen] = useState<RecordId>();
  if (isHere && seen !== itemId) setSeen(itemId);
  return itemId !== undefined && seen === itemId && !isHere && isSignedIn;
}

interface PageOptions {
  /** The page is a step of a wizard, which closes as a whole. */
  isStep?: boolean;
}

/** Closes the pages of a device that somebody deletes elsewhere, and says why. */
export function useLeaveWhenGone(itemId: RecordId | undefined, { isStep = false }: PageOptions = {}) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isGone = useIsGone(itemId) && isFocused;
  useEffect(() => {
    if (!isGone) return;
    showToast(t("motor:OBJECT_DELETED_SINCE"));
    const around = isStep ? navigation.getParent() : undefined;
    // A wizard that the menu itself opens has no pages below it.
    const stack = around?.getState().type === "stack" ? around : navigation;
    stack.dispatch(StackActions.popToTop());
  }, [isGone, isStep, navigation, t]);
}

interface LeaveWhenGoneProps extends PageOptions {
  itemId: RecordId;
}

/** As `useLeaveWhenGone`, for pages that don't always have a device. */
export function LeaveWhenGone({ itemId, ...options }: LeaveWhenGoneProps) {
  useLeaveWhenGone(itemId, options);
  return null;
}
