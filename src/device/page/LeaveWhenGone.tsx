import { StackActions, useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";

interface LeaveWhenGoneProps {
  itemId: RecordId;
  /** The page is a step of a wizard, all of which ends. */
  isStep?: boolean;
}

/** Closes the pages of a device that somebody deletes elsewhere, and says why. Each device needs another `key`. */
export function LeaveWhenGone({ itemId, isStep }: LeaveWhenGoneProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isHere = useAppSelector((state) => getObjectById(state, itemId) !== undefined);
  const isSignedIn = useAppSelector((state) => state.user.loggedIn);
  // An alert may lead here before the cloud has told of the device.
  const [wasHere, setWasHere] = useState(false);
  if (isHere && !wasHere) setWasHere(true);

  const isGone = wasHere && !isHere && isSignedIn && isFocused;
  useEffect(() => {
    if (!isGone) return;
    showToast(t("motor:OBJECT_DELETED_SINCE"));
    const stack = isStep ? navigation.getParent() : navigation;
    stack?.dispatch(StackActions.popToTop());
  }, [isGone, isStep, navigation, t]);
  return null;
}
