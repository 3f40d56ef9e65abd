import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { RecordId, StoredObject } from "@/records/types";
import { useNotificationPermission } from "@/shell/useNotificationPermission";
import { colors, fontSizes, space, useTheme } from "@/theme";
import { AccountScreenLine } from "../AccountScreenLine";
import { lastSeenText } from "./lastSeenText";
import { receivesPush, switchPush } from "./switchPush";

interface PushClientRenderProps {
  phone: StoredObject;
  /** The phone that runs the app: it can't be removed. */
  isThisPhone?: boolean;
  selected?: boolean;
  longPress: (id: RecordId) => void;
  /** In seconds. */
  longPressDuration?: number;
  deleteCallback?: (id: RecordId) => void;
}

/** The box of one phone that the account is used on. */
export function PushClientRender({
  phone,
  isThisPhone,
  selected,
  longPress,
  longPressDuration = 3,
  deleteCallback,
}: PushClientRenderProps) {
  const { t, i18n } = useTranslation();
  const { theme } = useTheme();
  const { isAllowed, request } = useNotificationPermission();
  const isOn = receivesPush(phone) && !(isThisPhone && isAllowed === false);
  const toggle = () => {
    // Where push is on already but shown as off, only the phone's permission is missing.
    if (isOn === receivesPush(phone)) switchPush(phone);
    if (isThisPhone && !isOn) request();
  };
  const line = {
    id: phone.id,
    subTitle: isThisPhone ? undefined : lastSeenText(phone, i18n.language),
    color: colors.black,
    selected,
    selectedBgColor: theme.success_light,
    enlarge: 16,
    paddingVertical: space.m,
  };
  return (
    <View style={[styles.box, { borderColor: theme.neutral_medium }]}>
      <AccountScreenLine
        {...line}
        color={theme.critical_dark}
        title={phone.name}
        titleStyle={styles.bold}
        subtitleStyle={styles.text}
        displayText={isThisPhone ? undefined : t("account:DELETE")}
        callback={deleteCallback}
      />
      <AccountScreenLine
        {...line}
        title={t("account:RECIEVE_NOTIFICATIONS")}
        titleStyle={isThisPhone && styles.bold}
        noBottomLine
        actionType="switch"
        value={isOn}
        switchActiveColor={theme.greenValid}
        callback={toggle}
        fullTouchable
        longPress={longPress}
        longPressData={phone.id}
        delayLongPressDuration={longPressDuration}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 16, overflow: "hidden" },
  bold: { fontSize: fontSizes.label, fontWeight: "bold", color: colors.black },
  text: { color: colors.black },
});
