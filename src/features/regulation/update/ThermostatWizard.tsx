import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { lengthOfName } from "@/device/creation/lengthOfName";
import { pictograms } from "@/icons";
import type { RecordId } from "@/records/types";
import { followSave } from "@/shell/followSave";
import { colors, space, useTheme } from "@/theme";
import { PageHeader, TextTheme } from "@/ui";
import { RegulationFields } from "./RegulationFields";
import { SaveBar } from "./SaveBar";
import { updateRegulation } from "./updateRegulation";
import { useRegulationParts } from "./useRegulationParts";

interface ThermostatWizardProps {
  itemId: RecordId;
  goBack: () => void;
}

/** The form that changes a regulation's probe, heaters and delay. */
export function ThermostatWizard({ itemId, goBack }: ThermostatWizardProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const parts = useRegulationParts(itemId);
  const [state, setState] = useState<"edited" | "saving" | "saved">("edited");

  const save = async () => {
    setState("saving");
    const saving = updateRegulation(itemId, parts.edited, parts.storedHeaters);
    const isSaved = await followSave(itemId, saving);
    if (isSaved) parts.reopen();
    setState((latest) => (isSaved && latest === "saving" ? "saved" : "edited"));
  };
  return (
    <TextTheme textColor={theme.onBody}>
      <PageHeader
        style={styles.header}
        title={t("thermostat:THERMOSTAT_UPDATE_TITLE")}
        themeDependency
        goBack={{ action: goBack }}
      />
      <ScrollView contentContainerStyle={styles.form}>
        <RegulationFields
          parts={parts}
          captions={{
            probe: t("thermostat:THERMOSTAT_UPDATE_PROBE_TITLE"),
            heaters: t("thermostat:THERMOSTAT_UPDATE_HEATERS_TITLE"),
            delay: t("thermostat:THERMOSTAT_UPDATE_DELAY_TITLE"),
          }}
          onChange={() => setState("edited")}
        >
          <SaveBar
            cancel={goBack}
            save={save}
            disabled={!parts.chosen || lengthOfName(parts.name) < SHORTEST_NAME || state === "saving"}
            icon={state === "saved" && <pictograms.check size={20} />}
          />
        </RegulationFields>
      </ScrollView>
    </TextTheme>
  );
}

export const SHORTEST_NAME = 4;

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  form: { padding: space.xl, gap: space.l },
});
