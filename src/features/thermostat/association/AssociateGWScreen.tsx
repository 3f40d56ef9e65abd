import { useContext, useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { devicesBehind } from "@/device/commands/deleteDevice";
import { useDeletionQuestion } from "@/device/page/useDeletionQuestion";
import type { RecordId } from "@/records/types";
import { useLeaveOnBack } from "@/shell/navigation/useLeaveOnBack";
import { useStep } from "@/shell/navigation/useStep";
import { appState } from "@/store/appStore";
import { getObjectsByTypeName } from "@/store/selectors";
import { Button, GuidePage, H2, P, Waiting, WizardPage } from "@/ui";
import { keyNotice } from "./keyNotice";
import { KnownThermostatsContext, WALL_THERMOSTAT } from "./knownThermostats";
import { useKeyRegistration } from "./useKeyRegistration";
import { welcomeThermostat } from "./welcomeThermostat";

/** Registers the key of the thermostat's board with the account. */
export function AssociateGWScreen() {
  const { t } = useTranslation();
  const { navigation, params, goTo } = useStep<"Associate">();
  const known = useContext(KnownThermostatsContext);
  const leaveWizard = useLeaveOnBack();
  const confirmDeletion = useDeletionQuestion();
  const { outcome, isCleared, register, clear } = useKeyRegistration();

  const goOn = () => {
    welcomeThermostat(known.current);
    goTo(params.next ?? "WaitingForThermostat");
  };
  const run = async (registration: Promise<boolean>) => {
    if ((await registration) && navigation.isFocused()) goOn();
  };
  const start = useEffectEvent(() => {
    // Read before the key is registered: a board that is online already may get its record right after.
    known.current = { before: getObjectsByTypeName(appState(), WALL_THERMOSTAT) };
    run(register());
  });
  useEffect(() => {
    start();
  }, []);

  const notice = outcome && keyNotice(outcome);
  const lines = isCleared ? ["Key cleared, you can now submit again"] : (notice?.lines ?? []);
  const thermostatOf = (gatewayId: RecordId) =>
    devicesBehind(gatewayId).find(({ typeName }) => typeName === WALL_THERMOSTAT)?.id;
  /** For a thermostat whose home has a new router: it keeps its record, and only needs the new Wi-Fi. */
  const changeWifi = (gatewayId: RecordId) => {
    known.current = { ...known.current, returning: thermostatOf(gatewayId) };
    goOn();
  };
  /** If the key has a thermostat, asks first: its name, its week and all devices that joined through it get lost. */
  const startAnew = async (gatewayId: RecordId) => {
    const id = thermostatOf(gatewayId);
    if (id === undefined || (await confirmDeletion({ id, gateway: gatewayId }))) run(clear(gatewayId));
  };
  const buttonsFor = (gatewayId: RecordId | undefined) =>
    gatewayId === undefined ? (
      <Button title={t("alerts:TRY_AGAIN")} onPress={() => run(register())} />
    ) : (
      <>
        <Button title="next" onPress={() => changeWifi(gatewayId)} />
        <Button altStyle title="clear key and restart" onPress={() => startAnew(gatewayId)} />
      </>
    );
  const buttons = () => {
    if (!outcome) return <Waiting />;
    return notice ? buttonsFor(notice.gatewayId) : <Button title="next" onPress={goOn} />;
  };
  return (
    <WizardPage title="Associate BBBBB" goBack={() => leaveWizard()}>
      <GuidePage picture="pairing" title="Associate Gateway with generated Key" buttons={buttons()}>
        {!outcome && <H2>Processing...</H2>}
        {lines.length > 0 && <P role="alert">{lines.map((line) => t(line)).join("\n")}</P>}
      </GuidePage>
    </WizardPage>
  );
}
