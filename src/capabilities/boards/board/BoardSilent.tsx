import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button, GuidePage, P, Waiting } from "@/ui";

const hints = ["BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY", "BLE_ACTIVATE_BLE", "BLE_ACCEPT_PAIRING"];

interface BoardSilentProps {
  /** There was a link, and it is gone. */
  isLost?: boolean;
  onRetry: () => Promise<unknown> | undefined;
  /** Leaves the step out, where that is allowed. */
  onSkip?: () => void;
}

/** Stands in place of a step while the board doesn't answer. */
export function BoardSilent({ isLost, onRetry, onSkip }: BoardSilentProps) {
  const { t } = useTranslation("motor");
  const [isTrying, setTrying] = useState(false);
  const retry = async () => {
    setTrying(true);
    await onRetry();
    setTrying(false);
  };
  return (
    <GuidePage
      picture="bluetoothCheck"
      title={t(isLost ? "BLE_TESTING_CONNECTION LOST" : "BLE_TESTING_FAILED")}
      buttons={
        <>
          {isTrying ? <Waiting /> : <Button title={t("BLE_REDO_TEST")} onPress={retry} />}
          {onSkip && <Button altStyle noBorder title={t("TEST_BUTTON_IGNORE")} onPress={onSkip} />}
        </>
      }
    >
      {hints.map((hint) => (
        <P key={hint}>{`- ${t(hint)}`}</P>
      ))}
    </GuidePage>
  );
}
