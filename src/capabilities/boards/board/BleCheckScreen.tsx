import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { type ReactNode, useCallback, useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { phoneOS } from "@/platform/phoneOS";
import type { StatusDictionary } from "@/records/types";
import { GuidePage, Waiting } from "@/ui";
import { boardAddressOf } from "../record/boardAddress";
import { ANY_GATE_KIT, installedModel } from "../record/boardModel";
import type { BleWizard } from "../wizard/BleWizardContext";
import { useBoardText } from "../wizard/boardWords";
import { BoardSilent } from "./BoardSilent";

type TestState = "notStarted" | "testing" | "passed" | "failed";

interface BleCheckScreenProps {
  uBle: BleWizard;
  uObject: { statuses?: StatusDictionary };
  /** Where the record doesn't tell the board's model. */
  model?: string;
  /** Where the record doesn't tell the board's address, as before it is created. */
  address?: string;
  connectionLost?: boolean;
  /** What else may help where the board doesn't answer. */
  help?: ReactNode;
  /** Leaves the step out, where that is allowed. */
  onSkip?: () => void;
}

/** Stands in place of a page until the board that it is about is connected. */
export function BleCheckScreen({
  uBle,
  uObject: { statuses = {} },
  model = ANY_GATE_KIT,
  address,
  connectionLost,
  help,
  onSkip,
}: BleCheckScreenProps) {
  const { t } = useTranslation("motor");
  const text = useBoardText();
  const navigation = useNavigation();
  const [state, setState] = useState<TestState>("notStarted");
  const { initBle, checkDeviceBlueTooth, enabledDeviceBluetooth, addListener, currentPeripheral } = uBle;
  const id = boardAddressOf(statuses) ?? address;
  // Before the board has a record, it is the one that the search has just found.
  const board = id ? { id, name: installedModel(statuses) ?? model } : currentPeripheral;

  const connect = async () => {
    setState("testing");
    // Where nothing tells which board it is, waiting would not help.
    const isReached = board !== undefined && Boolean(await initBle(board));
    setState(isReached ? "passed" : "failed");
  };
  const goOn = useEffectEvent((isAllowed: boolean, isEnabled: boolean) => {
    // Who refuses the permissions has left already.
    if (!navigation.isFocused()) return;
    // Who has only closed the question for them is asked again by the page, which also leads to the settings of an
    // iPhone: that one hasn't asked for Bluetooth.
    if (!isAllowed || (!isEnabled && phoneOS() === "ios")) setState("failed");
    else if (!isEnabled) navigation.goBack();
    else if (state === "notStarted" || state === "passed") connect();
  });
  const test = useEffectEvent(async () => {
    const state = await checkDeviceBlueTooth();
    if (state === "refused") {
      if (navigation.isFocused()) navigation.goBack();
      return;
    }
    const isAllowed = state !== "unauthorized";
    goOn(isAllowed, isAllowed && (await enabledDeviceBluetooth()));
  });
  const connectAnew = useEffectEvent(() => {
    if (state !== "testing") connect();
  });

  useFocusEffect(
    useCallback(() => {
      // After the transition: the phone's question would stop it half-way.
      const start = requestIdleCallback(() => test());
      return () => cancelIdleCallback(start);
    }, []),
  );
  useEffect(
    () =>
      addListener(({ state }) => {
        if (state === "on") connectAnew();
      }),
    [addListener],
  );

  if (state === "failed") {
    return <BoardSilent isLost={connectionLost} help={help} onRetry={connect} onSkip={onSkip} />;
  }
  return (
    <GuidePage
      picture="bluetoothCheck"
      title={text(connectionLost ? "motor:BLE_TESTING_CONNECTION LOST" : "motor:BLE_TESTING_CONNECTION")}
      body={t("BLE_TESTING_SEARCH")}
      buttons={<Waiting />}
    />
  );
}
