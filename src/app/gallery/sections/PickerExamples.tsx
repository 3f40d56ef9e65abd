import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { weekdayNames } from "@/i18n/weekdays";
import { pictograms } from "@/icons";
import { colors, space } from "@/theme";
import { Button, ButtonGroup, HSlider, TimeWheel, VSlider, Wheel } from "@/ui";
import { Example, useReports } from "../Example";

const delays = ["15 s", "30 s", "45 s", "60 s"];

export function PickerExamples() {
  const { i18n } = useTranslation();
  const days = weekdayNames(i18n.language);
  const wheels = useReports("wheel-report");
  const sliders = useReports("slider-report");
  const [day, setDay] = useState(0);
  const [room, setRoom] = useState(2);
  const [time, setTime] = useState("13:00");
  const [duration, setDuration] = useState("0:20:0");
  const [delay, setDelay] = useState(1);
  const [level, setLevel] = useState(40);

  return (
    <>
      <Example title="Wheel: endless, and with ends">
        <View style={styles.wheels}>
          <Wheel
            cyclic
            labels={days}
            selectedIndex={day}
            onSelect={(index) => {
              wheels.report("day", index);
              setDay(index);
            }}
            accessibilityLabel="Day"
          />
          <Wheel
            labels={["Kitchen", "Hall", "Cellar", "Attic"]}
            selectedIndex={room}
            onSelect={(index) => {
              wheels.report("room", index);
              setRoom(index);
            }}
            accessibilityLabel="Room"
          />
        </View>
        <Button title="Back to Monday" altStyle onPress={() => setDay(0)} />
        {wheels.view}
      </Example>
      <Example title="TimeWheel: a time of day, and a duration">
        <TimeWheel value={time} onChange={setTime} />
        <TimeWheel value={duration} onChange={setDuration} />
      </Example>
      <Example title="HSlider: with stops, and without">
        <HSlider
          value={delay}
          onChange={setDelay}
          onRelease={(value) => sliders.report("delay", value)}
          max={delays.length - 1}
          labels={delays}
          thumb={<pictograms.sun size={32} color={colors.night} />}
          accessibilityLabel="Delay"
        />
        <HSlider
          value={level}
          onChange={setLevel}
          onRelease={(value) => sliders.report("level", value)}
          accessibilityLabel="Level"
        />
        {sliders.view}
      </Example>
      <Example title="VSlider, as cards have it">
        <VSlider
          level={level}
          hold={() => undefined}
          slide={setLevel}
          release={(released = level) => setLevel(released)}
          accessibilityLabel="Upright level"
        />
      </Example>
      <Example title="ButtonGroup">
        <ButtonGroup labels={delays} selectedIndex={delay} onSelect={setDelay} accessibilityLabel="Delays" />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({ wheels: { flexDirection: "row", gap: space.l } });
