/*
 * Asks for a name and creates the thermostat from what the earlier steps have gathered in
 * passDatas. The stage from useCreation picks the page to show, and it also decides what going
 * back does. The devices are checked against the store just before each attempt, because they may
 * have vanished since they were chosen.
 */
import { usePreventRemove } from "@react-navigation/native";
import { type ReactElement, useState } from "react";
import { useTranslation } from "react-i18next";
import { type CreationStage, useCreation } from "@/device/creation/useCreation";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { useLeaveOnBack } from "@/shell/navigation/useLeaveOnBack";
import { useStep } from "@/shell/navigation/useStep";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { colors } from "@/theme";
import { Button, FormInput, GuidePage, useOnceDrawn, WizardPage } from "@/ui";
import { RobotSettingsAnimation } from "@/ui/wizard/RobotSettingsAnimation";
import { newThermostat } from "./newThermostat";

/**
 * Reads the store at the moment of the call, without subscribing to it. A deletion shows up at the
 * next press, not by a new render.
 */
const isHere = (id?: RecordId) => getObjectById(appState(), id) !== undefined;

/** Names the thermostat and creates it. */
export function ThermostatWizardEndingScreen() {
  const { t } = useTranslation("thermostat");
  const { navigation, params } = useStep<"thermostatWizardEnding">();
  const [name, setName] = useState("");
  const { probe, heaters = [], ...schedule } = params.passDatas ?? {};
  // A function, not a value, so that the check and the creation each filter anew: of heaters 9 and
  // 7, only 9 is passed on if 7 has gone.
  const present = () => heaters.filter(isHere);
  const { stage, id, create, startOver } = useCreation(() =>
    newThermostat(name.trim(), { ...schedule, probe, heaters: present() }),
  );
  const leaveWizard = useLeaveOnBack(stage === "created");
  // Whoever went back during the request could start a second creation.
  usePreventRemove(stage === "request", () => undefined);

  // Serves the first attempt and the retry alike. One missing heater doesn't stop it, but a
  // missing probe or an empty list of heaters does.
  const start = useOnceDrawn(() => {
    if (isHere(probe) && present().length > 0) {
      create();
      return;
    }
    // Another phone has deleted the probe, or all of the heaters.
    showToast(t("motor:OBJECT_DELETED_SINCE"));
    // Replaces the whole route history, so that going back can't lead to steps that still carry
    // the deleted devices.
    navigation.reset({ index: 0, routes: [{ name: "thermostatSelectDevices" }] });
  });

  // A failure with a known id goes back one step, as the name form does. Without an id, as when
  // nothing was created, startOver is called and the user stays on this screen.
  const goBack = () => {
    if (stage === "created") leaveWizard();
    else if (stage === "idle" || id !== undefined) navigation.goBack();
    else startOver();
  };

  // Partial on purpose: a stage without an entry here falls through to the failure page below.
  const pages: Partial<Record<CreationStage, ReactElement>> = {
    idle: (
      <GuidePage
        title={t("NAME_NEW_THERMOSTAT")}
        buttons={<Button title={t("NEXT")} disabled={!name.trim()} onPress={start} />}
      >
        <FormInput
          name="thermostatName"
          value={name}
          placeholder={t("NAME_PLACEHOLDER")}
          color={colors.black}
          bgColor={colors.white}
          returnKeyType="done"
          onChangeText={setName}
        />
      </GuidePage>
    ),
    request: (
      <GuidePage
        picture={<RobotSettingsAnimation />}
        title={t("CREATION_PROCESS")}
        body={t("CREATION_INFOS")}
      />
    ),
    created: (
      <GuidePage
        picture="success"
        title={t("CREATION_COMPLETE")}
        body={t("CREATION_INFOS")}
        buttons={<Button title={t("SHOW_CREATED_THERMOSTAT")} onPress={() => leaveWizard(id)} />}
      />
    ),
    object_exists: (
      <GuidePage
        picture="error"
        title={t("CREATION_ERROR_GENERIC")}
        body={t("addProduct:OBJECT_HAS_SAME_NAME", { name: name.trim() })}
        buttons={<Button title={t("translation:OK")} onPress={startOver} />}
      />
    ),
  };
  // Trying again goes through start, not straight to create, so the devices are checked once more.
  const failure = (
    <GuidePage
      picture="error"
      title={t("CREATION_ERROR_GENERIC")}
      buttons={<Button title={t("alerts:TRY_AGAIN")} onPress={start} />}
    />
  );
  return (
    <WizardPage title={t("HEADER_TITLE_HELP")} goBack={stage === "request" ? undefined : goBack}>
      {pages[stage] ?? failure}
    </WizardPage>
  );
}
