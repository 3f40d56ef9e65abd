import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button, TimeWheel } from "@/ui";

const QUARTER = 15;

interface TimeBottomSheetProps {
  /** "HH:MM" */
  time: string;
  choose: (time: string) => void;
  cancel: () => void;
}

/** What the sheet holds in which a time of day is chosen, by quarters of an hour. */
export function TimeBottomSheet({ time, choose, cancel }: TimeBottomSheetProps) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState(time);
  return (
    <View style={styles.content}>
      <TimeWheel value={chosen} onChange={setChosen} minuteStep={QUARTER} color="black" />
      <View style={styles.buttons}>
        <Button justWidth altStyle noBorder title={t("CANCEL")} onPress={cancel} />
        <Button justWidth altStyle title={t("MODIFY")} onPress={() => choose(chosen)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24, gap: 24 },
  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: 8 },
});
