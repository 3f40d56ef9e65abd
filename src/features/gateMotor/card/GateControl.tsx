import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { driveGate } from "@/device/gates/driveGate";
import { type GateOrder, isObeying } from "@/device/gates/gateStates";
import { useGateOrder } from "@/device/gates/useGateOrder";
import type { ObjectView } from "@/device/useObject";
import { isMoving } from "@/records/isMoving";
import { space, useTheme } from "@/theme";
import { getBgColor } from "@/theme/getBgColor";
import { CustomUnlock, H3, parseCommands, statusText, Veiled } from "@/ui";
import { DisconnectedVeil } from "./DisconnectedVeil";
import { iamDemo, mockAction } from "./demoGate";
import { isRaised, leafPosition } from "./gateRules";
import { StopButton } from "./StopButton";
import { Totale } from "./Totale";

/** Sends a command, to the board or to its stand-in on this phone. Answers false when it was refused. */
async function send(uObject: ObjectView, action: GateOrder | "STOP"): Promise<boolean> {
  if (!isRaised(uObject.statuses?.isDemo)) return driveGate(uObject.itemId, action);
  iamDemo();
  mockAction(action, uObject);
  return true;
}

/** The gate as it stands, and the slide that drives it. */
export function GateControl({ uObject }: { uObject: ObjectView }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { statuses = {}, name, connected } = uObject;
  const status = statuses.status === undefined ? undefined : String(statuses.status);
  const history = String(statuses.__json_commands_history ?? "[]");
  const { order, give, giveUp } = useGateOrder(status, (action) => send(uObject, action));
  const stop = () => {
    send(uObject, "STOP");
    giveUp();
  };

  // An order on its way can be stopped before the gate says that it stirs: the report may be late.
  const isAboutToMove = order !== undefined && !isObeying(order, status);
  const { key, percent } = statusText(status ?? "");
  const backgroundColor = getBgColor({ theme, productId: "CAT_MOTOR" });
  return (
    <View style={[styles.body, { backgroundColor }]}>
      <Veiled isVeiled={connected !== true}>
        <View style={styles.gate}>
          <Totale position={order ?? leafPosition(status, parseCommands(history)[0])} />
          {(isAboutToMove || isMoving(status)) && <StopButton onPress={stop} />}
        </View>
        <H3 centered accessibilityLiveRegion="polite">
          {status && t(key, { percent })}
        </H3>
        <View style={styles.slide}>
          <CustomUnlock
            status={status}
            commands_history={history}
            // Where the gate stands between its stops, its thumb comes back to the one that it shall go to.
            callback={(stop, _, wasElsewhere) => wasElsewhere && give(stop)}
            accessibilityLabel={name}
          />
        </View>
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
