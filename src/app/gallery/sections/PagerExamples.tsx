import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button, H2, P, Pager, type PagerHandle } from "@/ui";
import { Example, longTitle } from "../Example";

const pages = ["Before you start", "Power the board", "Stay near the gate"];

export function PagerExamples() {
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  return (
    <Example title="Pager: swipe, or press the button">
      <View style={styles.pager} testID="pager">
        <Pager ref={pager} onPageSelected={setPage}>
          {pages.map((title) => (
            <View key={title}>
              <H2>{title}</H2>
              <P>{longTitle}</P>
            </View>
          ))}
        </Pager>
      </View>
      <P testID="pager-page">{`${page + 1} / ${pages.length}`}</P>
      <Button title="Next" onPress={() => pager.current?.setPage((page + 1) % pages.length)} />
    </Example>
  );
}

const styles = StyleSheet.create({
  pager: { height: 120 },
});
