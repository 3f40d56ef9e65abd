import { type ReactNode, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByIds } from "@/store/selectors";
import { useTheme } from "@/theme";
import {
  Button,
  H3,
  HeaderWithBack,
  MultiSelectRender,
  P,
  PopUp,
  type PopUpHandle,
  SelectBox,
  SimpleSelectRender,
  TextTheme,
} from "@/ui";
import { thermostatDelayOptions } from "../regulationParameters";
import { updateRegulation } from "./updateRegulation";
import { useComponents } from "./useComponents";

type Part = "probe" | "heaters" | "delay";

interface ThermostatWizardProps {
  itemId: RecordId;
  goBack: () => void;
}

/** The form that says what a regulation is made of. */
export function ThermostatWizard({ itemId, goBack }: ThermostatWizardProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const components = useComponents(itemId);
  const { probes, heaters, probe, chosenHeaters, delay } = components;
  const devices = useAppSelector(getObjectsByIds);
  const popUp = useRef<PopUpHandle>(null);
  const [asked, setAsked] = useState<Part>("probe");
  const [state, setState] = useState<"edited" | "saving" | "saved">("edited");

  const delays = thermostatDelayOptions.map(({ id, label }) => ({ id, item: t(label) }));
  const ask = (part: Part, title: string) => {
    setAsked(part);
    popUp.current?.popupTitle(title);
    popUp.current?.toggle();
  };
  /** Takes an answer, and closes the list that gave it. */
  const answer =
    <Value,>(take: (value: Value) => void) =>
    (value: Value) => {
      take(value);
      setState("edited");
      popUp.current?.toggle();
    };
  const save = async () => {
    if (probe === undefined || delay === undefined) return;
    setState("saving");
    const isTaken = await updateRegulation(itemId, { probe, heaters: chosenHeaters, delay });
    setState((latest) => (isTaken && latest === "saving" ? "saved" : "edited"));
  };

  const lists: Record<Part, ReactNode> = {
    probe: <SelectBox options={probes} singleSelectionCallback={answer(components.setProbe)} />,
    heaters: (
      <SelectBox
        options={heaters}
        isMulti
        selectedValues={chosenHeaters}
        validate={{ label: t("VALIDATE"), callback: answer(components.setHeaters) }}
        cancel={{ label: t("CANCEL"), callback: () => popUp.current?.toggle() }}
      />
    ),
    delay: <SelectBox options={delays} singleSelectionCallback={answer(components.setDelay)} />,
  };
  const missing = [
    !probes.length && t("thermostat:THERMOSTAT_NO_PROBE"),
    !heaters.length && t("thermostat:THERMOSTAT_NO_HEATER"),
  ].filter((text) => text !== false);
  const form = (
    <>
      <H3>{t("thermostat:THERMOSTAT_UPDATE_PROBE_TITLE")}</H3>
      <SimpleSelectRender
        title={t("thermostat:POPUP_PROBE_TITLE")}
        type="probe"
        addMore={ask}
        selection={probes.find(({ id }) => id === probe) ?? {}}
        placeHolder={t("addProduct:SELECT_A_PROBE")}
      />
      <H3>{t("thermostat:THERMOSTAT_UPDATE_HEATERS_TITLE")}</H3>
      <MultiSelectRender
        title={t("thermostat:POPUP_HEATERS_TITLE")}
        type="heaters"
        addMore={ask}
        options={devices}
        selection={chosenHeaters}
      />
      <H3>{t("thermostat:THERMOSTAT_UPDATE_DELAY_TITLE")}</H3>
      <SimpleSelectRender
        title={t("thermostat:POPUP_DELAY_TITLE")}
        type="delay"
        addMore={ask}
        selection={delays.find(({ id }) => id === delay) ?? {}}
        placeHolder={t("thermostat:SELECT_THERMOSTAT_DELAY_PLACEHOLDER")}
      />
      <View style={styles.buttons}>
        <View style={styles.half}>
          <Button altStyle title={t("CANCEL")} onPress={goBack} />
        </View>
        <View style={styles.half}>
          <Button
            title={t("SAVE")}
            onPress={save}
            disabled={!components.isComplete || state === "saving"}
            icon={state === "saved" && <pictograms.check size={20} />}
          />
        </View>
      </View>
    </>
  );
  return (
    <TextTheme textColor={theme.onBody}>
      <View style={styles.header}>
        <HeaderWithBack
          title={t("thermostat:THERMOSTAT_UPDATE_TITLE")}
          themeDependency
          centered
          backSVG
          noShadow
          goBack={{ action: goBack }}
        />
      </View>
      <ScrollView contentContainerStyle={styles.form}>
        {missing.length ? missing.map((text) => <P key={text}>{text}</P>) : form}
      </ScrollView>
      <PopUp ref={popUp} minHeight={400} flexed>
        {lists[asked]}
      </PopUp>
    </TextTheme>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 84, justifyContent: "center", backgroundColor: "white" },
  form: { padding: 24, gap: 16 },
  buttons: { flexDirection: "row", gap: 16, marginTop: 16 },
  half: { flex: 1 },
});
