import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ControlPanel } from "@/device/page/ControlPanel";
import { TwoColorsBodyContainer } from "@/device/page/TwoColorsBodyContainer";
import { Illustration } from "@/icons";
import { space } from "@/theme";

interface HeatingModulePageProps {
  connected?: boolean;
  children: ReactNode;
  /** Shown below the panel. */
  facts?: ReactNode;
}

/** The details page of a heating module: its controls on the white panel, veiled while it is offline. */
export function HeatingModulePage({ connected, children, facts }: HeatingModulePageProps) {
  const controls = <ControlPanel connected={connected}>{children}</ControlPanel>;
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
  body: { flex: 1, padding: space.xl },
  picture: { flex: 1, minHeight: 200, alignItems: "center", justifyContent: "center" },
});
