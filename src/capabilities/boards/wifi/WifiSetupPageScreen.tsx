import { StackActions, useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { AnimationPlayer } from "@/animations";
import { wifiAnimation } from "@/animations/documents";
import { useObject } from "@/device/useObject";
import { useInsteadOfBack } from "@/shell/navigation/useInsteadOfBack";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { GuidePage, WizardPage } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";
import { BleCheckScreen } from "../board/BleCheckScreen";
import { endInstallation } from "../record/createOnServer";
import { keepOnboardingStatus, lacksWifi, onboardingStatuses } from "../record/onboardingStatuses";
import type { OnlineBoard, WifiSetupParams, WifiSetupProps } from "../stepParams";
import { useBleWizard } from "../wizard/BleWizardContext";
import { useBoardText } from "../wizard/boardWords";
import { type ChosenNetwork, NetworkPicker } from "./NetworkPicker";
import { useBoardNetworks } from "./useBoardNetworks";
import { useJoinWifi } from "./useJoinWifi";
import { FailedPage, JoinedPage, NetworkPage, PasswordPage, wifiWarning } from "./wifiPages";

/** How long the success is shown before the next page comes, in ms. */
const SUCCESS_TIME = 2000;

/** Brings a board into the home's Wi-Fi, over Bluetooth. */
export function WifiSetupPageScreen(props: WifiSetupProps) {
  const { t } = useTranslation("motor");
  const text = useBoardText();
  const dialog = useDialog();
  const leaveWizard = useLeaveWizard();
  const uBle = useBleWizard();
  const isFocused = useIsFocused();
  const { navigation, params, goTo } = useStep<WifiSetupParams>();
  const { next, bluetoothMac, deviceRef, updateWifi, isWizard, unconnectedBleDevice } = params;
  const mandatory = params.mandatory ?? props.mandatory;
  const popBack = params.popBack ?? props.popBack;
  const itemId = params.id || params.itemId || uBle.resumeItemId;
  const uObject = useObject(itemId ?? -1);
  const { connected = false, statuses = {} } = uObject;
  const isGate = onboardingStatuses.STATUS_NAME in statuses;

  const [page, setPage] = useState<"network" | "password">("network");
  const [ssid, setSsid] = useState("");
  const [password, setPassword] = useState("");
  const [sent, setSent] = useState("");
  const findNetworks = useBoardNetworks();
  const goesOn = Boolean(next || isWizard || unconnectedBleDevice);
  const { stage, join, startOver } = useJoinWifi({
    board: bluetoothMac && deviceRef ? { id: bluetoothMac, name: deviceRef } : undefined,
    closesBluetooth: Boolean(props.removeBluetoothOnConnect || params.closeBlueTooth),
    isOnline: connected && !(isGate && lacksWifi(statuses)),
    isInstalling: goesOn,
  });

  const showNetworks = async () => {
    const chosen = await dialog.show<ChosenNetwork>((answer) => (
      <NetworkPicker
        introduction={text("motor:WIFI_NETWORKS_DISCOVERED")}
        findNetworks={findNetworks}
        selected={ssid || undefined}
        reference={params.type}
        onAnswer={answer}
      />
    ));
    if (!chosen) return;
    setSsid(chosen.ssid);
    if (chosen.password !== undefined) join(chosen.ssid, chosen.password);
  };

  const askToSkip = async () => {
    const isSkipped = await dialog.choose({
      ...wifiWarning,
      title: t("WIFI_POPUP_TITLE"),
      body: text("motor:WIFI_POPUP_BODY"),
      choices: [
        { label: t("WIFI_POPUP_BUTTON_OK"), value: false },
        { label: t("IGNORE_BUTTON"), value: true, altStyle: true, noBorder: true },
      ],
    });
    if (!isSkipped) return;
    uBle.disconnectDevice();
    if (updateWifi) navigation.goBack();
    else leaveWizard();
  };

  const onSkip = mandatory ? undefined : askToSkip;

  const keepOutcome = useEffectEvent((outcome: typeof stage) => {
    if (outcome === "joined" && uObject.objectDatas) endInstallation(uObject.objectDatas);
    // A gate that was set up to work without Wi-Fi keeps that status, which makes its card offer to connect it.
    const isKeptWithout = statuses[onboardingStatuses.STATUS_NAME] === onboardingStatuses.UN_CONNECTED;
    if (outcome === "failed" && typeof itemId === "number" && !isKeptWithout)
      keepOnboardingStatus(uObject, onboardingStatuses.WIFI_FAILED);
  });
  const goToStart = () => {
    setPage("network");
    startOver();
  };
  const goOn = useEffectEvent(() => {
    if (next && !unconnectedBleDevice) goTo<OnlineBoard>(next, params);
    else if (goesOn) leaveWizard();
  });
  useEffect(() => keepOutcome(stage), [stage]);
  // A user who comes back to this step later is led to the next one, too.
  const isDone = stage === "joined" && isFocused;
  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(goOn, SUCCESS_TIME);
    return () => clearTimeout(timer);
  }, [isDone]);

  // After a lost link, the user chooses the network again before typing the password.
  const isAway = stage === "idle" && !uBle.isConnected;
  useEffect(() => {
    if (isAway) setPage("network");
  }, [isAway]);

  const goBack = () => {
    if (popBack) navigation.dispatch(StackActions.pop(popBack));
    else navigation.goBack();
  };

  // Blocks the way back while the board joins: the user would otherwise not hear of a wrong password. After a lost
  // link the way is free, because the board may be silent for minutes.
  useInsteadOfBack(stage === "joining" && uBle.isConnected, () => undefined);

  const content = () => {
    if (isAway) {
      return (
        <BleCheckScreen
          uBle={uBle}
          uObject={uObject}
          model={deviceRef}
          address={bluetoothMac}
          help={props.help}
          onSkip={onSkip}
        />
      );
    }
    if (stage === "joined") return <JoinedPage onLeave={goesOn ? undefined : goBack} />;
    if (stage === "failed") return <FailedPage onGoToStart={goToStart} />;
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
          sent={sent}
          onChange={setPassword}
          onConnect={() => {
            setSent(password);
            join(ssid, password);
          }}
        />
      );
    }
    return (
      <NetworkPage ssid={ssid} onChoose={showNetworks} onAccept={() => setPage("password")} onSkip={onSkip} />
    );
  };

  const isJoining = stage === "joining" || stage === "failed";
  return (
    <WizardPage title={t("WIFI_HEADER_TITLE")} goBack={isJoining ? undefined : goBack}>
      {content()}
    </WizardPage>
  );
}
