import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { SunSelection } from "@/device/tasks/types";
import { Wheel } from "@/ui";
import { offsetLabel, offsetsWith } from "./sunOffsets";

interface SunPickerProps {
  event: SunSelection["event"];
  /** Minutes; negative before the event. */
  offset: number;
  onChange: (offset: number) => void;
}

/** How long before or after sunrise or sunset. */
export function SunPicker({ event, offset, onChange }: SunPickerProps) {
  const { t } = useTranslation();
  const [offsets] = useState(() => offsetsWith(offset));
  return (
    <Wheel
      cyclic
      labels={offsets.map((minutes) => offsetLabel(t, event, minutes))}
      selectedIndex={offsets.indexOf(offset)}
      onSelect={(index) => onChange(offsets[index] ?? 0)}
      accessibilityLabel={t(`scenarios:${event.toUpperCase()}`)}
    />
  );
}
