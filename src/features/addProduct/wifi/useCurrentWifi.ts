import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { permissions } from "@/platform/permissions";
import { phoneOS } from "@/platform/phoneOS";
import { position } from "@/platform/position";
import { wifi } from "@/platform/wifi";
import { useAppSelector } from "@/store/hooks";
import { useDialog } from "@/ui";

interface CurrentWifi {
  ssid: string;
  bssid: string;
}

/** Phones tell the name of their network only to apps that may know where they are. */
async function findPosition() {
  await permissions.request("location");
  return position.find();
}

/**
 * The Wi-Fi that the phone is on, looked up whenever the phone joins one. `isLocated`: the phone has told its position,
 * so that it also tells its network's name. `search` looks again.
 */
export function useCurrentWifi() {
  const { t } = useTranslation("addProduct");
  const navigation = useNavigation();
  const dialog = useDialog();
  const isOnWifi = useAppSelector(
    ({ network: { isConnected, isWifiEnabled, type } }) =>
      isConnected === true && type === "wifi" && (phoneOS() === "ios" || isWifiEnabled === true),
  );
  const [isLocated, setLocated] = useState(false);
  const [current, setCurrent] = useState<CurrentWifi>();
  const searches = useRef(0);

  const search = async () => {
    searches.current += 1;
    const mine = searches.current;
    const { reason } = await findPosition();
    // The user has left the page, or the phone has left its network.
    if (mine !== searches.current) return;
    if (reason) {
      const text = t(reason === "too-late" ? "LOCATION_NOT_READY" : "LOCATION_ACTIVATE");
      // While the dialog is open, a notification may lead the user to another page.
      const leave = () => navigation.isFocused() && navigation.goBack();
      dialog.tell({ title: "", body: text }).then(leave);
      return;
    }
    setLocated(true);
    const found = await wifi.current().catch(() => null);
    if (mine !== searches.current) return;
    setCurrent(found?.ssid ? { ssid: found.ssid, bssid: found.bssid ?? "" } : undefined);
    if (found && !found.ssid) {
      const title = t("WIFI_NO_SSID_ALERT_TITLE").toUpperCase();
      dialog.tell({ title, body: t("WIFI_NO_SSID_ALERT_BODY") });
    }
  };

  const searchAnew = useEffectEvent(search);
  useEffect(() => {
    if (isOnWifi) searchAnew();
    else setCurrent(undefined);
    return () => {
      searches.current += 1;
    };
  }, [isOnWifi]);

  return { isLocated, current, search: isOnWifi ? search : undefined };
}
