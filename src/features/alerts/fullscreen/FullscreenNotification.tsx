import { StyleSheet, View } from "react-native";
import { SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { appStore } from "@/cloud/injectedStore";
import type { StoredObject } from "@/records/types";
import { ThemeContextProvider } from "@/theme";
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
    <Provider store={appStore()}>
      <ThemeContextProvider>
        <SafeAreaProvider>
          <View style={styles.frame}>
            <SafeAreaView style={styles.frame}>
              <Call />
            </SafeAreaView>
          </View>
        </SafeAreaProvider>
      </ThemeContextProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: "black" } });
