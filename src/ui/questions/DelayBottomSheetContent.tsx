import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/theme";
import { Button } from "../buttons/Button";
import { useOnceDrawn } from "../press/useOnceDrawn";
import { H2 } from "../text/textElements";
import { Answers } from "./Answers";
import type { Question } from "./translateQuestionDatas";

interface DelayBottomSheetContentProps {
  question: Question<number> | undefined;
  /** NaN if it is unknown. */
  currentValue: number;
  modify: (value: number) => void;
  cancel: () => void;
}

/** The content of a sheet in which the user chooses among a few delays. */
export function DelayBottomSheetContent({
  question,
  currentValue,
  modify,
  cancel,
}: DelayBottomSheetContentProps) {
  const [chosen, setChosen] = useState(currentValue);
  return (
    <View style={styles.content}>
      <H2>{question?.question}</H2>
      <Answers
        datas={question}
        initialIndex={question?.answers.findLastIndex(({ value }) => value === currentValue)}
        onAnswerSelect={setChosen}
      />
      <View style={styles.buttons}>
        <Button justWidth altStyle noBorder title="annuler" onPress={cancel} />
        <Button justWidth title="modifier" onPress={useOnceDrawn(() => modify(chosen))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.xl, gap: space.l },
  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: space.s },
});
