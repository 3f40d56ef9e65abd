import { objectIcons } from "@/icons";
import { RoundSwitch } from "@/ui";

interface WidgetIconButtonProps {
  /** The status to show, "on" or anything else. */
  checkOnState?: unknown;
  activeStatusesImages?: readonly string[];
  onPress: () => void;
  /** The type under which the device is shown, which names its icon. */
  typeName?: string;
  addAutoId?: string;
  accessibilityLabel?: string;
}

export function WidgetIconButton({
  checkOnState,
  typeName = "",
  addAutoId,
  ...button
}: WidgetIconButtonProps) {
  return (
    <RoundSwitch
      {...button}
      img={objectIcons[typeName] ? typeName : "empty"}
      isOn={checkOnState === "on"}
      testId={addAutoId}
    />
  );
}
