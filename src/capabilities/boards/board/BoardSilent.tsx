import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Button, GuidePage, P, Waiting } from "@/ui";
import { BluetoothLackPage } from "../adapter/BluetoothLackPage";
import { boardPermissions } from "../adapter/boardPermissions";
import { useBluetoothLack } from "../adapter/useBluetoothLack";
import { useBleWizard } from "../wizard/BleWizardContext";
import { useBoardText } from "../wizard/boardWords";

const hints = [
  "motor:BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY",
  "motor:BLE_ACTIVATE_BLE",
  "motor:BLE_ACCEPT_PAIRING",
] as const;

interface BoardSilentProps {
  /** The board was connected, and the link was lost. */
  isLost?: boolean;
  /** The gate may still be moving: the page warns of that before anything else. */
  mayGateMove?: boolean;
  help?: ReactNode;
  onRetry: () => Promise<unknown> | undefined;
  /** Only given where the user may skip the step. */
  onSkip?: () => void;
}

/** Stands in place of a step while the board doesn't answer. */
export function BoardSilent({ isLost, mayGateMove, help, onRetry, onSkip }: BoardSilentProps) {
  const { t } = useTranslation("motor");
  const text = useBoardText();
  const { isBoardLeft } = useBleWizard();
  const { lack, isReady, supply } = useBluetoothLack(boardPermissions);
  const [isTrying, setTrying] = useState(false);
  const retry = async () => {
    setTrying(true);
    if (isReady || (await supply())) await onRetry();
    setTrying(false);
  };
  // Tries again by itself if the last attempt only failed because Bluetooth was lacking or the user had left.
  const isFocused = useIsFocused();
  const wasLacking = useRef(false);
  const goOn = useEffectEvent((isLacking: boolean) => {
    const isExcused = wasLacking.current || isBoardLeft();
    wasLacking.current = isLacking;
    if (isExcused && !isLacking && !isTrying) retry();
  });
  useEffect(() => {
    if (isFocused && (lack || isReady)) goOn(!isReady);
  }, [isFocused, lack, isReady]);
  const buttons = (label: string) => (
    <>
      {help}
      {isTrying ? <Waiting /> : <Button title={label} onPress={retry} />}
      {onSkip && <Button altStyle noBorder title={t("TEST_BUTTON_IGNORE")} onPress={onSkip} />}
    </>
  );
  if (lack) return <BluetoothLackPage lack={lack} mayGateMove={mayGateMove} buttons={buttons} />;
  if (!isReady) return <GuidePage buttons={<Waiting />} />;
  const news = text(isLost ? "motor:BLE_TESTING_CONNECTION LOST" : "motor:BLE_TESTING_FAILED");
  return (
    <GuidePage
      picture="bluetoothCheck"
      title={mayGateMove ? t("GATE_MAY_MOVE_TITLE") : news}
      body={mayGateMove ? news : undefined}
      // "Start again" would sound as if the gate was to move.
      buttons={buttons(t(mayGateMove ? "TEST_TRY_AGAIN" : "BLE_REDO_TEST"))}
    >
      {hints.map((hint) => (
        <P key={hint}>{`- ${text(hint)}`}</P>
      ))}
    </GuidePage>
  );
}
