import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import { space, useTheme } from "@/theme";
import { Button, GuidePage, P, SimpleAnswer } from "@/ui";
import type { Openings } from "./doorSetup";

interface OpeningsFormProps {
  openings: Openings;
  onChange: (openings: Openings) => void;
  isValid?: boolean;
  /** Why the last try failed. */
  fault?: string;
  onSubmit: () => void;
}

const options = [
  { name: "gate", label: "OPTION_GATE", Icon: pictograms.gate },
  { name: "door", label: "OPTION_DOOR", Icon: pictograms.door },
] as const;

/** Asks what a door phone opens. */
export function OpeningsForm({ openings, onChange, isValid = true, fault, onSubmit }: OpeningsFormProps) {
  const { t } = useTranslation("doorkeeper");
  const { theme } = useTheme();
  return (
    <GuidePage
      title={t("OPTIONS_DESCRIPTION")}
      buttons={
        <>
          {fault && (
            <P centered role="alert" color={theme.critical_dark}>
              {fault}
            </P>
          )}
          <Button
            title={t("addProduct:FINISH_PAIRING").toUpperCase()}
            disabled={!isValid}
            onPress={() => onSubmit()}
          />
        </>
      }
    >
      <View style={styles.options}>
        {options.map(({ name, label, Icon }, index) => (
          <SimpleAnswer
            key={name}
            multiple
            index={index}
            response={name}
            label={t(label)}
            isSelected={openings[name]}
            onAnswerSelect={() => onChange({ ...openings, [name]: !openings[name] })}
            icon={
              <View style={[styles.badge, { backgroundColor: theme.primary_1_lighter }]}>
                <Icon size={32} color={theme.onBody} />
              </View>
            }
          />
        ))}
      </View>
    </GuidePage>
  );
}

const styles = StyleSheet.create({
  options: { paddingTop: space.l },
  badge: {
    width: 56,
    height: 56,
    marginRight: space.l,
    borderRadius: 28,
    alignItems: "center",
    justifyContent: "center",
  },
});
