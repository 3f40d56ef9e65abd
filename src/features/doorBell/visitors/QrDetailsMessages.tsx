import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import type { RecordId } from "@/records/types";
import { useStep } from "@/shell/navigation/useStep";
import { space } from "@/theme";
import { NothingYet, WizardPage } from "@/ui";
import { MessageBlock } from "../MessageBlock";
import { useQrObject } from "../useQrObject";

/** All messages that visitors left. */
export function QrDetailsMessages({ itemId = -1 }: { itemId?: RecordId }) {
  const { t } = useTranslation("qrbasic");
  const { navigation } = useStep();
  const { history } = useQrObject(itemId);
  const messages = history.filter(({ m }) => m);
  return (
    <WizardPage title={t("MESSAGES")} goBack={navigation.goBack}>
      <ScrollView contentContainerStyle={styles.list}>
        {messages.length === 0 && <NothingYet />}
        {messages.map((entry) => (
          <MessageBlock key={`${entry.t} ${entry.i}`} {...entry} />
        ))}
      </ScrollView>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.l, gap: space.l },
});
