import { SettingsLine } from "@/ui";
import { type SettingOfBoard, UnreadLine } from "./UnreadLine";

interface SwitchLineProps extends SettingOfBoard {
  /** The board's value for "on". */
  on?: number;
  onSwitch: (isOn: boolean) => void;
}

/** A row that switches a setting. */
export function SwitchLine({ on = 1, onSwitch, ...line }: SwitchLineProps) {
  const { board, setting, ...texts } = line;
  const value = board.shown(setting);
  if (value === undefined || value === "") return <UnreadLine {...line} />;
  return (
    <SettingsLine
      {...texts}
      actionType="switch"
      value={Number(value) === on}
      callback={(_, isOn) => onSwitch(isOn)}
    />
  );
}
