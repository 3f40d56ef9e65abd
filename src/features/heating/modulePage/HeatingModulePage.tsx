import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { DefaultDisconnected } from "@/device/page/DisconnectedLayer";
import { TwoColorsBodyContainer } from "@/device/page/TwoColorsBodyContainer";
import { Illustration } from "@/icons";
import { useTheme } from "@/theme";
import { TextTheme } from "@/ui";

interface HeatingModulePageProps {
  connected?: boolean;
  children: ReactNode;
  /** What stands under the panel. */
  facts?: ReactNode;
}

/** The details page of a heating module: its controls on the white panel, veiled while it is offline. */
export function HeatingModulePage({ connected, children, facts }: HeatingModulePageProps) {
  const { theme } = useTheme();
  const controls = (
    <TextTheme textColor={theme["card--color--text"]}>
      <View style={styles.panel}>
        {children}
        {connected === false && <DefaultDisconnected />}
      </View>
    </TextTheme>
  );
  const body = (
    <View style={styles.body}>
      {facts}
      <View style={styles.picture}>
        <Illustration name="heatingModuleAlone" width={201} height={150} />
      </View>
    </View>
  );
  return <TwoColorsBodyContainer top={controls} bottom={body} />;
}

const styles = StyleSheet.create({
  body: { flex: 1, padding: 24 },
  picture: { flex: 1, minHeight: 200, alignItems: "center", justifyContent: "center" },
  panel: {
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 160,
    padding: 24,
    gap: 24,
    overflow: "hidden",
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
  },
});
