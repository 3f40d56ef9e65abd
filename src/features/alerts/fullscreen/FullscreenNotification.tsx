import { StyleSheet, View } from "react-native";
import type { CallPayload } from "@/capabilities/doorCalls";
import type { StoredObject } from "@/records/types";
import { Page } from "@/ui";
import { VdpNotification } from "../banner/VdpNotification";
import { DoorBellFullscreenCall } from "./DoorBellFullscreenCall";
import { DoorPhoneFullscreenCall } from "./DoorPhoneFullscreenCall";
import { RingingCall } from "./RingingCall";
import { type IncomingCall, useIncomingCall } from "./useIncomingCall";

/** Door bells were once sold as door phones; their names tell them apart. */
function callTypeOf({ typeName, name }: Partial<StoredObject> = {}): string | undefined {
  return typeName === "KavelaVDP" && name?.includes("QR") ? "VDoorBell" : typeName;
}

function Call({ call }: { call: IncomingCall }) {
  const type = callTypeOf(call.door);
  if (type === "VDoorBell") return <DoorBellFullscreenCall call={call} />;
  if (type === "KavelaVDP") return <DoorPhoneFullscreenCall call={call} />;
  return <RingingCall call={call} />;
}

/** What the phone shows over its lock screen while somebody calls. The app's own window may not be open. */
export function FullscreenNotification() {
  const call = useIncomingCall();
  const { ring, otherRing, changeTo } = call;
  return (
    <View style={styles.frame}>
      <Page style={styles.frame}>
        <Call key={Number(ring.objectId)} call={call} />
      </Page>
      {otherRing && (
        <VdpNotification
          message={otherRing.message as CallPayload}
          timestamp={otherRing.timestamp}
          onAnswer={changeTo}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: "black" } });
