import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Answers, Button, H2, translateQuestionDatas } from "@/ui";
import { autoCloseDelayQuestion } from "./autoCloseDelayQuestion";

interface DelayBottomSheetContentProps {
  /** Seconds; NaN where the board didn't tell. */
  currentValue: number;
  modify?: (seconds: number) => void;
  cancel?: () => void;
  questionIndex?: number;
}

/** What the sheet holds in which the user chooses how long the gate stays open. */
export function DelayBottomSheetContent({
  currentValue,
  modify,
  cancel,
  questionIndex = 0,
}: DelayBottomSheetContentProps) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState(currentValue);
  const datas = translateQuestionDatas<number>(t, "motor", autoCloseDelayQuestion.datas)[questionIndex];
  return (
    <View style={styles.content}>
      <H2>{datas?.question}</H2>
      <Answers
        datas={datas}
        initialIndex={datas?.answers.findLastIndex(({ value }) => value === currentValue)}
        onAnswerSelect={setChosen}
      />
      <View style={styles.buttons}>
        <Button justWidth altStyle noBorder title="annuler" onPress={cancel} />
        <Button justWidth title="modifier" onPress={() => modify?.(chosen)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24, gap: 16 },
  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: 8 },
});
