import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { ObjectView } from "@/device/useObject";
import { space, useTheme } from "@/theme";
import { getBgColor } from "@/theme/getBgColor";
import { CustomUnlock, H3, parseCommands, statusText, Veiled, VSeparator } from "@/ui";
import { DisconnectedVeil } from "./DisconnectedVeil";
import { leafPosition } from "./gateRules";
import { StopButton } from "./StopButton";
import { Totale } from "./Totale";
import type { DrivenGate } from "./useDrivenGate";

interface GateControlProps {
  uObject: ObjectView;
  gate: DrivenGate;
  /** If false, the gate can only be stopped. */
  canBeDriven: boolean;
}

/** The gate as it stands, and the slide that drives it. */
export function GateControl({ uObject, gate, canBeDriven }: GateControlProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { name, connected } = uObject;
  const { status, order, give, stop, isUnderWay } = gate;
  const history = String(uObject.statuses?.__json_commands_history ?? "[]");
  const { key, percent } = statusText(status ?? "");
  const backgroundColor = getBgColor({ theme, productId: "CAT_MOTOR" });
  return (
    <View style={[styles.body, { backgroundColor }]}>
      <Veiled isVeiled={connected !== true}>
        <View style={styles.gate}>
          <Totale position={order ?? leafPosition(status, parseCommands(history)[0])} />
          {isUnderWay && <StopButton onPress={stop} />}
        </View>
        <H3 centered accessibilityLiveRegion="polite">
          {status && t(key, { percent })}
        </H3>
        {canBeDriven ? (
          <View style={styles.slide}>
            <CustomUnlock
              status={status}
              commands_history={history}
              callback={(position, isChosen) => isChosen && give(position)}
              accessibilityLabel={name}
            />
          </View>
        ) : (
          <VSeparator />
        )}
      </Veiled>
      {connected !== true && <DisconnectedVeil />}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: space.l },
  gate: { width: "100%", maxWidth: 300, height: 200, alignSelf: "center" },
  slide: { height: 120 },
});
