import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import { space } from "@/theme";
import { Button, CustomUnlock, SlideToUnlock } from "@/ui";
import { Example, useReports } from "../Example";

const doorActions = [{ icon: pictograms.lock }, { icon: pictograms.unlock }];
const doorPositions = { closed: 0, open: 1, default: 0 };
const states = ["closed", "opening", "open", "closing", "half-open", "middle_50"];

export function SlideExamples() {
  const gate = useReports("gate-report");
  const door = useReports("door-report");
  const fixed = useReports("fixed-report");
  const [status, setStatus] = useState("closed");
  return (
    <>
      <Example title="CustomUnlock: a gate" dark>
        <View style={styles.slide} testID="gate-slide">
          <CustomUnlock
            status={status}
            commands_history='[{"cmd":"half-open"}]'
            callback={(stop) => gate.report(stop)}
            accessibilityLabel="Gate"
          />
        </View>
      </Example>
      <View style={styles.states}>
        {states.map((name) => (
          <Button key={name} title={name} altStyle onPress={() => setStatus(name)} />
        ))}
      </View>
      {gate.view}
      <Example title="SlideToUnlock: a door, which rewinds" dark>
        <View style={styles.slide} testID="door-slide">
          <SlideToUnlock
            actions={doorActions}
            initPositions={doorPositions}
            autoRewind={2}
            rightOnly
            callback={(stop) => door.report(stop)}
            accessibilityLabel="Door"
          />
        </View>
      </Example>
      {door.view}
      <Example title="SlideToUnlock that does not follow the finger" dark>
        <View style={styles.slide} testID="fixed-slide">
          <CustomUnlock enabled={false} callback={(stop) => fixed.report(stop)} accessibilityLabel="Fixed" />
        </View>
      </Example>
      {fixed.view}
    </>
  );
}

const styles = StyleSheet.create({
  slide: { height: 80 },
  states: { flexDirection: "row", flexWrap: "wrap", gap: space.s, marginBottom: space.l },
});
