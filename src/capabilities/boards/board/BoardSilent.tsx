import { type ReactNode, useState } from "react";
import { useTranslation } from "react-i18next";
import { Button, GuidePage, P, Waiting } from "@/ui";
import { useBoardText } from "../wizard/boardWords";

const hints = [
  "motor:BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY",
  "motor:BLE_ACTIVATE_BLE",
  "motor:BLE_ACCEPT_PAIRING",
] as const;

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
  const [isTrying, setTrying] = useState(false);
  const retry = async () => {
    setTrying(true);
    await onRetry();
    setTrying(false);
  };
  return (
    <GuidePage
      picture="bluetoothCheck"
      title={text(isLost ? "motor:BLE_TESTING_CONNECTION LOST" : "motor:BLE_TESTING_FAILED")}
      buttons={
        <>
          {help}
          {isTrying ? <Waiting /> : <Button title={t("BLE_REDO_TEST")} onPress={retry} />}
          {onSkip && <Button altStyle noBorder title={t("TEST_BUTTON_IGNORE")} onPress={onSkip} />}
        </>
      }
    >
      {hints.map((hint) => (
        <P key={hint}>{`- ${text(hint)}`}</P>
      ))}
    </GuidePage>
  );
}
