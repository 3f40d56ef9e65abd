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
  /** The board's model, where the record doesn't name it. */
  model?: string;
  /** The board's address, where the record doesn't name it or isn't created yet. */
  address?: string;
  connectionLost?: boolean;
  /** Further help for a board that doesn't answer. */
  help?: ReactNode;
  /** Only given where the user may skip the step. */
  onSkip?: () => void;
}

/** Shown instead of a page until the page's board is connected. */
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
  // A board without a record is the one that the search has just found.
  const board = id ? { id, name: installedModel(statuses) ?? model } : currentPeripheral;

  const connect = async () => {
    setState("testing");
    // Fails at once if nothing tells which board to connect: waiting would not help.
    const isReached = board !== undefined && Boolean(await initBle(board));
    setState(isReached ? "passed" : "failed");
  };
  const goOn = useEffectEvent((isAllowed: boolean, isEnabled: boolean) => {
    // If the user refused the permissions, `checkDeviceBlueTooth` has left the page already.
    if (!navigation.isFocused()) return;
    // The page for "failed" can ask again, if the user only closed the phone's question. It also leads to the settings
    // of an iPhone, which doesn't offer to switch Bluetooth on.
    if (!isAllowed || (!isEnabled && phoneOS() === "ios")) setState("failed");
    else if (!isEnabled) navigation.goBack();
    else if (state === "notStarted" || state === "passed") connect();
  });
  const test = useEffectEvent(async () => {
    const adapter = await checkDeviceBlueTooth();
    if (adapter === "refused") {
      if (navigation.isFocused()) navigation.goBack();
      return;
    }
    const isAllowed = adapter !== "unauthorized";
    goOn(isAllowed, isAllowed && (await enabledDeviceBluetooth()));
  });
  const connectAnew = useEffectEvent(() => {
    if (state !== "testing") connect();
  });

  useFocusEffect(
    useCallback(() => {
      // Starts after the page's transition, which the phone's question would freeze half-way.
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
