import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { BleCheckScreen, BoardSilent } from "@/capabilities/boards/pages";
import { showToast } from "@/platform/toasts";
import { useStep } from "@/shell/navigation/useStep";
import { GuidePage, Pager, type PagerHandle, useBackButton, Waiting, WizardPage } from "@/ui";
import { MainPage } from "./MainPage";
import { MotorPage, type PendingChanges } from "./MotorPage";
import { useBoardSettings } from "./useBoardSettings";

/** The settings that a gate's board stores. The user has to be near the gate, because they are read over Bluetooth. */
export function MotorAdvancedParameters() {
  const { t } = useTranslation("motor");
  const { navigation, params } = useStep<"MotorSettingsAdvancedParameters">();
  const { itemId = -1 } = params;
  const board = useBoardSettings(itemId);
  const { uBle, hasBeenRead, isReadable } = board;
  const { isConnected } = uBle;
  const pager = useRef<PagerHandle>(null);
  const [isMotorPage, setMotorPage] = useState(false);
  /** Each visit to the motor page starts from the board's own values. */
  const [visit, setVisit] = useState(0);
  const [pending, setPending] = useState<PendingChanges>({});
  const [wasConnected, setWasConnected] = useState(false);
  if (isConnected && !wasConnected) setWasConnected(true);

  const turnTo = (page: "main" | "motor") => {
    setMotorPage(page === "motor");
    pager.current?.setPage(page === "motor" ? 1 : 0);
  };
  const openMotorPage = () => {
    setVisit(visit + 1);
    setPending({});
    turnTo("motor");
  };
  const goThisHome = () => turnTo("main");
  useBackButton(isMotorPage, goThisHome);

  const learn = () => {
    // The user may have left this page before the board took its settings.
    if (!navigation.isFocused()) return showToast(t("ERROR_AUTOLEARN_REQUIRED_BODY"));
    navigation.navigate("MotorAutoLearn", { screen: "MotorAutoLearnStart", params: { itemId } });
  };

  const content = () => {
    if (!isConnected) {
      return (
        <BleCheckScreen
          uBle={uBle}
          uObject={board}
          address={params.bluetoothMac}
          connectionLost={wasConnected}
        />
      );
    }
    if (!hasBeenRead) {
      return <GuidePage picture="bluetoothCheck" title={t("BLE_TESTING_CONNECTION")} buttons={<Waiting />} />;
    }
    if (!isReadable) return <BoardSilent onRetry={board.readAgain} />;
    return (
      <Pager ref={pager} scrollEnabled={false} initialPage={isMotorPage ? 1 : 0}>
        <MainPage itemId={itemId} board={board} openMotorPage={openMotorPage} learn={learn} />
        <MotorPage key={visit} board={board} pending={pending} setPending={setPending} learn={learn} />
      </Pager>
    );
  };
  const header = isMotorPage
    ? { title: t("MOTOR_SETTINGS_HEADER"), closeAction: goThisHome }
    : { title: t("ADVANCED_PARAMETERS_HEADER"), goBack: navigation.goBack };
  return <WizardPage {...header}>{content()}</WizardPage>;
}
