import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { useAppGlobal } from "@/app/contexts/AppContext";
import { Assets } from "@/app/hooks/statusImages";
import type { WidgetProps } from "../../registry/types";
import { switchOver } from "../controls/onOff";
import { useCommand } from "../controls/useCommand";
import { usePendingStatus } from "./usePendingStatus";
import { WidgetIconButton } from "./WidgetIconButton";

/** Switches a device, or a group, that is either on or off. */
export function ToggleOnOffComp({ itemId, uObject }: Pick<WidgetProps, "itemId" | "uObject">) {
  const { getObjectMapped } = useAppGlobal();
  const command = useCommand(uObject);
  const { status: reported, widgetReferenceDatas: reference, objectDatas, updateStatus } = uObject;
  const [pending, setPending] = usePendingStatus(reported);
  const status = pending ?? reported;
  const shownType = reference?.typeName && getObjectMapped(reference.typeName);
  const images = useMemo(
    () => (reference ? Assets.getStatusesIcons(reference.id, status, shownType) : []),
    [reference, status, shownType],
  );

  const togglePlug = async () => {
    const target = switchOver(status);
    setPending(target.status);
    updateStatus("forcedStatus", target.status, reference?.id);
    updateStatus("status", target.status);
    updateStatus("forcedStatus", target.status);
    const isTaken = await command(target.action);
    if (!isTaken) setPending(undefined);
  };

  return (
    <View style={styles.body}>
      <WidgetIconButton
        checkOnState={status}
        activeStatusesImages={images}
        onPress={togglePlug}
        typeName={shownType}
        accessibilityLabel={objectDatas?.name}
        addAutoId={`${objectDatas?.typeName}_${itemId}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, minHeight: 150, alignItems: "center", justifyContent: "center" },
});
