import type { NavigationContainerRef } from "@react-navigation/native";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { AppIcon } from "@/icons";
import { network } from "@/platform/network";
import { Pressable } from "@/platform/press";
import type { Routes } from "@/shell/navigation/routes";
import { appRefresh } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { colors } from "@/theme";
import { useBadgeStyle } from "./useBadgeStyle";

interface NetworkDetectorProps {
  getNavigation: () => NavigationContainerRef<Routes> | null;
}

/**
 * Tries the stored sign-in again while the welcome screen shows, and opens the home if it works. The cloud may have
 * refused it before, or the phone couldn't read it at the start.
 */
async function leaveWelcomeScreen(getNavigation: NetworkDetectorProps["getNavigation"]) {
  if (getNavigation()?.getCurrentRoute()?.name !== "Access") return;
  const answer = await Api.checkUserIsGranted().catch(() => undefined);
  if (answer === true) getNavigation()?.navigate("App", { screen: "Home" });
}

export function NetworkDetector({ getNavigation }: NetworkDetectorProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const badgeStyle = useBadgeStyle();
  const isOnline = useAppSelector(
    ({ network, app }) => network.isInternetReachable === true && !network.serverIsDown && !app.refreshNeeded,
  );

  useEffect(
    () =>
      network.subscribe((report) => {
        if (report.isInternetReachable) leaveWelcomeScreen(getNavigation);
      }),
    [getNavigation],
  );

  if (isOnline) return null;
  return (
    <Pressable
      style={[badgeStyle, { left: 15, backgroundColor: "orange" }]}
      onPress={() => {
        network.fetch();
        dispatch(appRefresh());
      }}
      hitSlop={12}
      testID="network-badge"
      role="button"
      aria-label={t("NETWORK_IS_DECONNECTED")}
    >
      <AppIcon name="MdWifi" size={18} color={colors.black} />
    </Pressable>
  );
}
