import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet } from "react-native";
import type { GateCommand } from "@/records/gateHistory";
import { useStep } from "@/shell/navigation/useStep";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { space } from "@/theme";
import { P, WizardPage } from "@/ui";
import { commandHistory } from "./commandHistory";
import { MessageBlock } from "./MessageBlock";

/** The commands that a gate has got, and who sent them. */
export function MotorHistory() {
  const { t } = useTranslation("motor");
  const { navigation, params } = useStep<"MotorHistory">();
  const record = useAppSelector((state) => getObjectById(state, params.itemId ?? -1));

  const sentence = ({ cmd, src }: GateCommand) =>
    t(`HISTORY_GATE_${cmd.toUpperCase()}`, { origin: `HISTORY_ORIGIN_${src.toUpperCase()}` });
  return (
    <WizardPage title={t("HISTORY_MENU_TITLE")} goBack={navigation.goBack}>
      <FlatList
        data={commandHistory(record)}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => <MessageBlock t={item.time * 1000} n={sentence(item)} />}
        ListEmptyComponent={<P centered>{t("HISTORY_EMPTY")}</P>}
        contentContainerStyle={styles.list}
      />
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: space.xl, paddingBottom: space.xl },
});
