import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { appIcons, PureIconRender } from "@/icons";
import { colors, space } from "@/theme";
import {
  ActionSwitch,
  IconButton,
  IconButtonRound,
  RightChevron,
  RoundSwitch,
  WidgetIconRoundWrapper,
} from "@/ui";
import { IconButton as AppIconButton } from "@/ui/appIconButton/IconButton";
import { Example, longTitle, useReports } from "../Example";

export function IconButtonExamples() {
  const { report, view } = useReports("icon-report");
  const [isOn, setOn] = useState(true);
  return (
    <>
      <Example title="IconButtonRound: plain, to hold, disabled, filled">
        <View style={styles.row}>
          <IconButtonRound iconXml={appIcons.user} iconScale={0.6} callback={report} action="plain" />
          <IconButtonRound
            iconXml={appIcons["photo-camera"]}
            iconSize={50}
            iconScale={0.6}
            strokeColor={colors.night}
            callback={report}
            action="talk"
            onDown
            testID="hold"
          />
          <IconButtonRound iconXml={appIcons.trash} iconSize={50} disabled callback={report} />
          <IconButtonRound
            iconXml={appIcons["clock-48"]}
            iconSize={50}
            iconScale={0.6}
            strokeWidth={0}
            strokeColor={colors.white}
            backgroundColor={colors.night}
            callback={report}
          />
          <RightChevron callback={() => report("chevron")} />
        </View>
        {view}
      </Example>
      <Example title="IconButton of device icons and of interface icons">
        <View style={styles.row}>
          <IconButton icon="light" caption="On" isActive callback={report} action="on" />
          <IconButton icon="light" caption="Off" callback={report} action="off" />
          <AppIconButton icon="external-link" caption="Open" callback={report} action="hop" />
        </View>
      </Example>
      <Example title="RoundSwitch, as cards have it">
        <RoundSwitch img="light" isOn={isOn} onPress={() => setOn(!isOn)} accessibilityLabel="Lamp" />
      </Example>
      <Example title="WidgetIconRoundWrapper: on, off">
        <View style={styles.row}>
          {["on", "off"].map((state) => (
            <WidgetIconRoundWrapper key={state} iconSize={32} checkOn={state}>
              <PureIconRender img="light.svg" size={32} />
            </WidgetIconRoundWrapper>
          ))}
        </View>
      </Example>
      <Example title="ActionSwitch">
        <ActionSwitch actionText="Light" stateName="ONOFF" stateValue={isOn} callback={() => setOn(!isOn)} />
        <ActionSwitch
          actionText={longTitle}
          stateName="ONOFF"
          stateValue={!isOn}
          callback={() => setOn(!isOn)}
        />
        <ActionSwitch actionText="Without switch" stateName="ONOFF" stateValue hideToggle />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space.xl },
});
