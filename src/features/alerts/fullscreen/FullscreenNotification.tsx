import { StyleSheet, View } from "react-native";
import type { FullscreenCall, IncomingCall } from "@/capabilities/doorCalls";
import { RingingCall } from "@/capabilities/doorCalls/pages";
import { findEntry } from "@/config/findEntry";
import type { StoredObject } from "@/records/types";
import { colors } from "@/theme";
import { Page, useSettled, Veiled } from "@/ui";
import { LATE_PRESS, useNamedRing, VdpNotification } from "../banner/VdpNotification";
import { useIncomingCall } from "./useIncomingCall";

interface FullscreenNotificationProps {
  /** The pages of calls, by the type of door. For any other type, the ring is shown, but can only be refused. */
  calls: Readonly<Record<string, FullscreenCall>>;
}

/** Door bells were once sold as door phones; their names tell them apart. */
function callTypeOf({ typeName, name }: Partial<StoredObject> = {}): string | undefined {
  return typeName === "KavelaVDP" && name?.includes("QR") ? "VDoorBell" : typeName;
}

function Call({ call, calls }: FullscreenNotificationProps & { call: IncomingCall }) {
  const View = findEntry(calls, callTypeOf(call.door)) ?? RingingCall;
  return <View call={call} />;
}

/** What the phone shows over its lock screen while somebody rings. The app's own window may not be open. */
export function FullscreenNotification({ calls }: FullscreenNotificationProps) {
  const call = useIncomingCall();
  const { ring, hasPage, changeTo } = call;
  const otherRing = useNamedRing(call.otherRing);
  const isSettled = useSettled(ring.objectId, LATE_PRESS);
  const isOtherSettled = useSettled(otherRing?.objectId ?? ring.objectId, LATE_PRESS);
  return (
    <View style={styles.frame}>
      <Veiled isVeiled={otherRing !== undefined} style={styles.frame}>
        <Page style={styles.frame}>
          {hasPage && (
            <View key={ring.objectId} style={styles.frame} pointerEvents={isSettled ? "auto" : "none"}>
              <Call call={call} calls={calls} />
            </View>
          )}
        </Page>
      </Veiled>
      {otherRing && (
        <VdpNotification
          key={otherRing.objectId}
          message={otherRing}
          isSettled={isOtherSettled}
          onAnswer={changeTo}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: colors.black } });
