import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { pictograms } from "@/icons";
import type { RecordId } from "@/records/types";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { cloudNow } from "@/timing";
import {
  EditFieldSheet,
  type EditFieldSheetHandle,
  MultiPurposeLine,
  NothingYet,
  PressArea,
  useDialog,
  WizardPage,
} from "@/ui";
import { useQrObject } from "../useQrObject";
import { NewContactCard } from "./NewContactCard";
import { unnamedCallers } from "./unnamedCallers";

const SHORTEST_NAME = 4;

/** The callers with a name at this door, and those who could get one. After a call, `caller` is the visitor's id. */
export function QrDetailsContacts({ itemId = -1 }: { itemId?: RecordId }) {
  const { t } = useTranslation("qrbasic");
  const { theme } = useTheme();
  const dialog = useDialog();
  const { navigation, params } = useStep<{ caller: string }>();
  const { identities, history, createIdentity, deleteIdendity } = useQrObject(itemId);
  const [latest] = useState(() => (params.caller ? [{ i: params.caller, s: "", t: cloudNow() }] : []));
  const editor = useRef<EditFieldSheetHandle<string>>(null);

  const askToDelete = async (id: string) => {
    const question = { title: t("DELETE_POPUP_TITLE"), yes: t("translation:DELETE"), isDeletion: true };
    if (await dialog.ask(question)) deleteIdendity(id);
  };

  const unnamed = unnamedCallers([...latest, ...history], identities);
  return (
    <WizardPage title={t("CONTACTS")} goBack={navigation.goBack}>
      <ScrollView contentContainerStyle={styles.list}>
        {unnamed.length + identities.length === 0 && <NothingYet />}
        {unnamed.map(({ id, timestamp }) => (
          <NewContactCard
            key={id}
            timestamp={timestamp}
            onAdd={() => {
              editor.current?.setMyId(id);
              editor.current?.open();
            }}
          />
        ))}
        {identities.map(({ id, name }) => (
          <MultiPurposeLine
            key={id}
            title={name}
            active
            bottomLineColor={theme.neutral_light}
            rightIcon={
              <PressArea
                accessibilityLabel={`${name}: ${t("translation:DELETE")}`}
                reach={10}
                onPress={() => askToDelete(id)}
              >
                <pictograms.trash size={24} color={theme.critical_dark} />
              </PressArea>
            }
          />
        ))}
      </ScrollView>
      <EditFieldSheet
        ref={editor}
        hidden
        id=""
        title={t("NEW_CONTACT")}
        placeholder="nope nope"
        shortest={SHORTEST_NAME}
        onValidate={(name, id) => createIdentity(id, name.trim())}
      />
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.l, gap: space.l },
});
