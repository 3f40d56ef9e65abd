import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import type { StoredObject } from "@/records/types";
import { DoorBellFullscreenCall } from "./DoorBellFullscreenCall";
import { DoorPhoneFullscreenCall } from "./DoorPhoneFullscreenCall";
import { RingingCall } from "./RingingCall";
import { useIncomingCall } from "./useIncomingCall";

/** Door bells were once sold as door phones; their names tell them apart. */
function callTypeOf({ typeName, name }: Partial<StoredObject> = {}): string | undefined {
  return typeName === "KavelaVDP" && name?.includes("QR") ? "VDoorBell" : typeName;
}

function Call() {
  const call = useIncomingCall();
  const type = callTypeOf(call.door);
  if (type === "VDoorBell") return <DoorBellFullscreenCall call={call} />;
  if (type === "KavelaVDP") return <DoorPhoneFullscreenCall call={call} />;
  return <RingingCall call={call} />;
}

/** What the phone shows over its lock screen while somebody calls. The app's own window may not be open. */
export function FullscreenNotification() {
  return (
    <SafeAreaView style={styles.frame}>
      <Call />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: "black" } });
