import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet } from "react-native";
import type { RecordId } from "@/records/types";
import { useStep } from "@/shell/navigation/useStep";
import { WizardPage } from "@/ui";
import { CallLine } from "../card/CallLine";
import { useQrObject } from "../useQrObject";

/** All visits, the latest first. */
export function QrDetailsCalls({ itemId = -1 }: { itemId?: RecordId }) {
  const { t } = useTranslation("qrbasic");
  const { navigation } = useStep();
  const { history } = useQrObject(itemId);
  return (
    <WizardPage title={t("ALL_CALLS")} goBack={navigation.goBack}>
      <FlatList
        data={history}
        keyExtractor={({ t: time, i }) => `${time} ${i}`}
        renderItem={({ item }) => <CallLine s={item.s} t={item.t} name={item.n} />}
        contentContainerStyle={styles.list}
      />
    </WizardPage>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 16 } });
