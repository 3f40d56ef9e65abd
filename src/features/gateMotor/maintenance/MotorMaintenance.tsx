/*
 * Shows a panel with a button that opens help in the browser and another that declares the upkeep
 * done. The second sends MAINT_RESET to the gate and waits for the outcome. Once the order is
 * taken, the panel calls updateMaintenance and clears interventionNeeded in the store.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { impulseOf } from "@/device/commands/impulseOf";
import { useObject } from "@/device/useObject";
import { links } from "@/platform/links";
import type { RecordId } from "@/records/types";
import { objectUpdateProperty } from "@/store/actions";
import { useAppDispatch } from "@/store/hooks";
import { colors, space, useTheme } from "@/theme";
import { Button, H2, P, TextTheme } from "@/ui";

/** Reminds of the upkeep of a gate motor until the user declares it done. */
export function MotorMaintenance({ itemId }: { itemId: RecordId }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const uObject = useObject(itemId);
  const { updateMaintenance } = uObject;
  const impulse = impulseOf(uObject);
  // Disables the button while an order is under way, so that a second press can't send another.
  const [isSending, setSending] = useState(false);

  // The address is itself a translation, so each language can lead to its own page.
  const openHelp = () => links.openBrowser(t("motor:MAINTENANCE_HOW_TO_URL"));
  const declareDone = async () => {
    setSending(true);
    const isTaken = await impulse("MAINT_RESET");
    // Comes before the check of the outcome, so that the button works again after a refused order
    // too.
    setSending(false);
    // An order that wasn't taken changes neither the object nor the store, and the user can press
    // the button again.
    if (!isTaken) return;
    updateMaintenance(false);
    // Doesn't wait for the gate's own report, which may come later.
    dispatch(objectUpdateProperty(itemId, "maintenance", { interventionNeeded: false }));
  };

  return (
    <View style={[styles.panel, { backgroundColor: theme.information_lighter }]}>
      <TextTheme textColor={colors.black}>
        <H2>{t("motor:MAINTENANCE_WIDGET_TITLE")}</H2>
        <P>{t("motor:MAINTENANCE_WIDGET_BODY")}</P>
      </TextTheme>
      <View style={styles.buttons}>
        <Button altStyle noBorder title={t("motor:MAINTENANCE_HOW_TO")} onPress={openHelp} />
        <Button
          altStyle
          title={t("motor:MAINTENANCE_DONE_BUTTON")}
          onPress={declareDone}
          disabled={isSending}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { margin: 10, padding: space.l, gap: space.s, borderRadius: 16 },
  buttons: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "flex-end",
    gap: space.xl,
    marginTop: space.s,
  },
});
