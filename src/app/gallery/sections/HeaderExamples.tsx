import { StyleSheet, View } from "react-native";
import {
  BackOnlyScreenHeader,
  H3,
  HeaderWithBack,
  HeaderWithMenu,
  P,
  ScreenContainer,
  ScreenHeader,
} from "@/ui";
import { Example, longTitle, useReports } from "../Example";

export function HeaderExamples() {
  const { report, view } = useReports("header-report");
  const action = () => report("action");
  const goBack = { action: () => report("back") };
  const extraButtons = [{ icon: "clock-48", action }];
  return (
    <>
      <Example title="HeaderWithBack: plain, centred, following the theme, long, with all its buttons">
        <HeaderWithBack title="Kitchen light" goBack={goBack} noShadow />
        <HeaderWithBack title="Kitchen light" goBack={goBack} centered backSVG noShadow />
        <HeaderWithBack title="Kitchen light" goBack={goBack} themeDependency />
        <HeaderWithBack title={longTitle} goBack={goBack} extraButtons={extraButtons} noShadow />
        <HeaderWithBack title="All" goBack={goBack} close={{ action }} extraButtons={extraButtons} noShadow />
        <HeaderWithBack title="No way back" noBack centered noShadow />
        {view}
      </Example>
      <Example title="HeaderWithMenu">
        <HeaderWithMenu title="My home" extraButtons={extraButtons} />
        <HeaderWithMenu title={longTitle} hideBurger noShadow />
      </Example>
      <Example title="Wizard headers">
        <ScreenHeader title="Gate motor" goBack={action} showInfos={action} closeAction={action} />
        <ScreenHeader title="Only a title" />
        <BackOnlyScreenHeader title="Gate motor" goBack={action} />
      </Example>
      <Example title="ScreenContainer, dark and light">
        {[false, true].map((light) => (
          <View key={String(light)} style={styles.frame}>
            <ScreenContainer headerTitle="Settings" headerBack={action} lightStyle={light}>
              <H3>Texts take the colour of the frame</H3>
              <P>{longTitle}</P>
            </ScreenContainer>
          </View>
        ))}
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  frame: { height: 220, borderRadius: 16, overflow: "hidden" },
});
