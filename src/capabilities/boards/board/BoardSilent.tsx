import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { bluetooth } from "@/platform/bluetooth";
import { links } from "@/platform/links";
import { phoneOS } from "@/platform/phoneOS";
import { Button, GuidePage, P, Waiting } from "@/ui";
import { useBleWizard } from "../wizard/BleWizardContext";
import { useBoardText } from "../wizard/boardWords";

const hints = [
  "motor:BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY",
  "motor:BLE_ACTIVATE_BLE",
  "motor:BLE_ACCEPT_PAIRING",
] as const;

/** Without the phone's own Bluetooth, no board answers. */
function useIsBluetoothOff(): boolean {
  const { addListener } = useBleWizard();
  const [isOff, setOff] = useState(false);
  useEffect(() => {
    const follow = ({ state }: { state: string }) => setOff(state === "off");
    bluetooth.adapterState().then(
      (state) => follow({ state }),
      () => undefined,
    );
    return addListener(follow);
  }, [addListener]);
  return isOff;
}

interface BoardSilentProps {
  /** There was a link, and it is gone. */
  isLost?: boolean;
  help?: ReactNode;
  onRetry: () => Promise<unknown> | undefined;
  /** Leaves the step out, where that is allowed. */
  onSkip?: () => void;
}

/** Stands in place of a step while the board doesn't answer. */
export function BoardSilent({ isLost, help, onRetry, onSkip }: BoardSilentProps) {
  const { t } = useTranslation("motor");
  const text = useBoardText();
  const { enabledDeviceBluetooth, isBoardLeft } = useBleWizard();
  const isOff = useIsBluetoothOff();
  const [isTrying, setTrying] = useState(false);
  const retry = async () => {
    setTrying(true);
    // This asks for missing permissions, too.
    const isEnabled = await enabledDeviceBluetooth();
    if (isEnabled || !isOff) await onRetry();
    // An iPhone lets no app switch it on.
    else if (phoneOS() === "ios") links.openBluetoothSettings();
    setTrying(false);
  };
  // What was under way when the user went elsewhere, or without Bluetooth, failed by that alone.
  const isFocused = useIsFocused();
  const wasOff = useRef(false);
  const goOn = useEffectEvent((isOffNow: boolean) => {
    const isExcused = wasOff.current || isBoardLeft();
    wasOff.current = isOffNow;
    if (isExcused && !isOffNow && !isTrying) retry();
  });
  useEffect(() => {
    if (isFocused) goOn(isOff);
  }, [isFocused, isOff]);
  const buttons = (label: string) => (
    <>
      {help}
      {isTrying ? <Waiting /> : <Button title={t(label)} onPress={retry} />}
      {onSkip && <Button altStyle noBorder title={t("TEST_BUTTON_IGNORE")} onPress={onSkip} />}
    </>
  );
  if (isOff) {
    return (
      <GuidePage
        picture="bluetoothCheck"
        title={t("ACTIVATE_BLUETOOTH_TITLE")}
        body={t("ACTIVATE_BLUETOOTH_DESCRIPTION")}
        buttons={buttons("ACTIVATE_BLUETOOTH_BUTTON")}
      />
    );
  }
  return (
    <GuidePage
      picture="bluetoothCheck"
      title={text(isLost ? "motor:BLE_TESTING_CONNECTION LOST" : "motor:BLE_TESTING_FAILED")}
      buttons={buttons("BLE_REDO_TEST")}
    >
      {hints.map((hint) => (
        <P key={hint}>{`- ${text(hint)}`}</P>
      ))}
    </GuidePage>
  );
}
