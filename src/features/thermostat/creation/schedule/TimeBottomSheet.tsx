import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors, space } from "@/theme";
import { Button, TimeWheel, useOnceDrawn } from "@/ui";

const QUARTER = 15;

interface TimeBottomSheetProps {
  /** "HH:MM" */
  time: string;
  choose: (time: string) => void;
  cancel: () => void;
}

/** The content of a sheet that asks for a time, in quarters of an hour. It is in French for everybody. */
export function TimeBottomSheet({ time, choose, cancel }: TimeBottomSheetProps) {
  const [chosen, setChosen] = useState(time);
  return (
    <View style={styles.content}>
      <TimeWheel
        value={chosen}
        onChange={setChosen}
        minuteStep={QUARTER}
        color={colors.black}
        units={["heures", "minutes"]}
      />
      <View style={styles.buttons}>
        <Button justWidth altStyle noBorder title="annuler" onPress={cancel} />
        <Button justWidth altStyle title="modifier" onPress={useOnceDrawn(() => choose(chosen))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.xl, gap: space.xl },
  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: space.s },
});
