import { StackActions, useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { AnimationPlayer } from "@/animations";
import { wifiAnimation } from "@/animations/documents";
import { useObject } from "@/device/useObject";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { GuidePage, WizardPage } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";
import { BleCheckScreen } from "../board/BleCheckScreen";
import { keepOnboardingStatus, onboardingStatuses } from "../board/onboardingStatuses";
import type { OnlineBoard, WifiSetupParams, WifiSetupProps } from "../stepParams";
import { useBleWizard } from "../wizard/BleWizardContext";
import { useBoardText } from "../wizard/boardWords";
import { NetworkPicker } from "./NetworkPicker";
import { useBoardNetworks } from "./useBoardNetworks";
import { useJoinWifi } from "./useJoinWifi";
import { JoinedPage, NetworkPage, PasswordPage, WifiWarning } from "./wifiPages";

/** The user reads that it worked before the next page comes. */
const SUCCESS_TIME = 2000;

/** Gives a board the home's Wi-Fi, over Bluetooth. */
export function WifiSetupPageScreen(props: WifiSetupProps) {
  const { t } = useTranslation("motor");
  const text = useBoardText();
  const modal = useGlobalModal();
  const leaveWizard = useLeaveWizard();
  const uBle = useBleWizard();
  const isFocused = useIsFocused();
  const { navigation, params, goTo } = useStep<WifiSetupParams>();
  const { next, bluetoothMac, deviceRef, updateWifi, isWizard, unconnectedBleDevice } = params;
  const mandatory = params.mandatory ?? props.mandatory;
  const popBack = params.popBack ?? props.popBack;
  const itemId = params.id || params.itemId || uBle.resumeItemId;
  const uObject = useObject(itemId ?? -1);

  const [page, setPage] = useState<"network" | "password">("network");
  const [ssid, setSsid] = useState("");
  const [password, setPassword] = useState("");
  const findNetworks = useBoardNetworks();
  const { stage, join, startOver } = useJoinWifi({
    board: bluetoothMac && deviceRef ? { id: bluetoothMac, name: deviceRef } : undefined,
    closesBluetooth: Boolean(props.removeBluetoothOnConnect || params.closeBlueTooth),
  });

  const showNetworks = () => {
    modal.setContent(
      <NetworkPicker
        introduction={text("motor:WIFI_NETWORKS_DISCOVERED")}
        findNetworks={findNetworks}
        selected={ssid || undefined}
        onClose={modal.close}
        onChoose={(chosen) => {
          setSsid(chosen);
          modal.close();
        }}
        onTyped={
          params.type
            ? (typedSsid, typedPassword) => {
                modal.close();
                join(typedSsid, typedPassword);
              }
            : undefined
        }
      />,
      { type: "centered" },
    );
    modal.open();
  };

  const endHere = () => {
    uBle.disconnectDevice();
    modal.close();
    if (updateWifi) navigation.goBack();
    else leaveWizard();
  };
  const askToSkip = () => {
    modal.setContent(
      <WifiWarning
        title={t("WIFI_POPUP_TITLE")}
        description={text("motor:WIFI_POPUP_BODY")}
        buttons={[
          { label: t("WIFI_POPUP_BUTTON_OK"), callback: modal.close },
          { label: t("IGNORE_BUTTON"), altStyle: true, noBorder: true, callback: endHere },
        ]}
      />,
      { type: "centered" },
    );
    modal.open();
  };

  const tellFailure = useEffectEvent(() => {
    const onGoToStart = () => {
      setPage("network");
      startOver();
    };
    if (typeof itemId === "number") {
      keepOnboardingStatus(uObject, onboardingStatuses.WIFI_FAILED);
    }
    modal.setContent(
      <WifiWarning
        title={t("WIFI_AUTH_FAILED")}
        description={t("WIFI_AUTH_FAILED_MESSAGE")}
        buttons={[{ label: t("translation:OK"), callback: modal.cancel }]}
      />,
      { type: "centered" },
      onGoToStart,
    );
    modal.open();
  });
  const goOn = useEffectEvent(() => {
    if (next && !unconnectedBleDevice) goTo<OnlineBoard>(next, params);
    else if (isWizard || unconnectedBleDevice) leaveWizard();
  });
  useEffect(() => {
    if (stage === "failed") tellFailure();
  }, [stage]);
  // Whoever comes back to this step later is led on again.
  const isDone = stage === "joined" && isFocused;
  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(goOn, SUCCESS_TIME);
    return () => clearTimeout(timer);
  }, [isDone]);

  // A board that comes back is asked for its networks, not for the password that was being typed.
  const isAway = stage === "idle" && !uBle.isConnected;
  useEffect(() => {
    if (isAway) setPage("network");
  }, [isAway]);

  const goBack = () => {
    if (popBack) navigation.dispatch(StackActions.pop(popBack));
    else navigation.goBack();
  };

  const content = () => {
    if (isAway) {
      return (
        <BleCheckScreen
          uBle={uBle}
          uObject={uObject}
          model={deviceRef}
          address={bluetoothMac}
          help={props.help}
        />
      );
    }
    if (stage === "joined") return <JoinedPage />;
    if (stage !== "idle") {
      return (
        <GuidePage
          centered
          picture={<AnimationPlayer source={wifiAnimation} />}
          title={t("WIFI_CONNECTING")}
          body={t("WIFI_CONNECTING_MESSAGE")}
        />
      );
    }
    if (page === "password") {
      return (
        <PasswordPage
          ssid={ssid}
          password={password}
          onChange={setPassword}
          onConnect={() => join(ssid, password)}
        />
      );
    }
    return (
      <NetworkPage
        ssid={ssid}
        onChoose={showNetworks}
        onAccept={() => setPage("password")}
        onSkip={mandatory ? undefined : askToSkip}
      />
    );
  };

  const isJoining = stage === "joining" || stage === "failed";
  return (
    <WizardPage title={t("WIFI_HEADER_TITLE")} goBack={isJoining ? undefined : goBack}>
      {content()}
    </WizardPage>
  );
}
