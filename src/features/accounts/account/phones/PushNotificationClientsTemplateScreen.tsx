import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import type { RecordId, StoredObject } from "@/records/types";
import { colors, space, useTheme } from "@/theme";
import { H3, P, Page, PageBody } from "@/ui";
import { AccountHeader } from "../AccountHeader";
import { PushClientRender } from "./PushClientRender";

interface PushNotificationClientsTemplateScreenProps {
  title: string;
  currentMobile?: StoredObject;
  /** The account's other phones. */
  clients: StoredObject[];
  selected: RecordId[];
  doLongPress: (id: RecordId) => void;
  /** In seconds. */
  longPressDuration: number;
  deleteObjectConfirm: (id: RecordId) => void;
}

export function PushNotificationClientsTemplateScreen({
  title,
  currentMobile,
  clients,
  selected,
  doLongPress,
  longPressDuration,
  deleteObjectConfirm,
}: PushNotificationClientsTemplateScreenProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const backgroundColor = theme.primary_2_darker;
  return (
    <Page edges={[]} style={{ backgroundColor }}>
      <AccountHeader title={title} noShadow bgColor={backgroundColor} textColor={colors.white} />
      <PageBody>
        <ScrollView contentContainerStyle={styles.body}>
          <P>{t("account:CONNECTED_DEVICE_HELP")}</P>
          {currentMobile && (
            <View style={styles.group}>
              <H3 style={styles.heading}>{t("account:MY_DEVICE")}</H3>
              <PushClientRender
                key={currentMobile.id}
                phone={currentMobile}
                isThisPhone
                selected={selected.includes(currentMobile.id)}
                longPress={doLongPress}
              />
            </View>
          )}
          {clients.length > 0 && (
            <View style={styles.group}>
              <H3 style={styles.heading}>
                {t("account:ALREADY_CONNECTED_DEVICE", { count: clients.length })}
              </H3>
              {clients.map((phone) => (
                <PushClientRender
                  key={phone.id}
                  phone={phone}
                  selected={selected.includes(phone.id)}
                  longPress={doLongPress}
                  longPressDuration={longPressDuration}
                  deleteCallback={deleteObjectConfirm}
                />
              ))}
            </View>
          )}
        </ScrollView>
      </PageBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { padding: space.l, paddingTop: space.xl, gap: space.xxl },
  group: { gap: space.l },
  heading: { fontWeight: "bold" },
});
