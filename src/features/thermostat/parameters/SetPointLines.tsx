import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { shownMeanwhile } from "@/device/showMeanwhile";
import type { RecordId } from "@/records/types";
import { followSave } from "@/shell/followSave";
import { useAppSelector } from "@/store/hooks";
import { getObjectRuntimeDatas } from "@/store/selectors";
import { type BottomSheetRef, MyBottomSheet, SettingsLine } from "@/ui";
import { saveModeSetpoint } from "../saveThermostat";
import { ThermostatIcon } from "../ThermostatIcon";
import type { ModeSetpoints } from "../week/modeSetpoints";
import { SetpointSheetContent } from "./SetpointSheetContent";

const modes = [
  { mode: "COMFORT", icon: "COMFORT" },
  { mode: "ECO", icon: "ECO" },
  { mode: "HOLIDAY", icon: "ABSENCE" },
  { mode: "OFF", icon: "FROST_FREE" },
];

interface SetPointLinesProps {
  itemId: RecordId;
  setpoints: ModeSetpoints;
}

/** The setpoint of each mode, and the sheet that changes it. */
export function SetPointLines({ itemId, setpoints }: SetPointLinesProps) {
  const { t } = useTranslation();
  const sheet: BottomSheetRef = useRef(null);
  /** `count` gives each opening a new wheel, which starts at the mode's setpoint. */
  const [opened, setOpened] = useState({ mode: "COMFORT", icon: "COMFORT", count: 0 });
  const saved = useAppSelector((state) => getObjectRuntimeDatas(state, itemId));
  const setpointOf = (mode: string) => shownMeanwhile(saved, `setpoint_${mode}`, setpoints[mode]);
  const nameOf = (mode: string) => t(`statuses:${mode.toLowerCase()}`);

  const close = () => sheet.current?.dismiss();
  return (
    <>
      {modes.map(({ mode, icon }) => (
        <SettingsLine
          key={mode}
          title={nameOf(mode)}
          titleIconComponent={<ThermostatIcon status={icon} />}
          titleIconSize={24}
          subTitle={`${setpointOf(mode) ?? "---"}°C`}
          displayText={t("scenarios:MODIFY")}
          callback={() => {
            setOpened(({ count }) => ({ mode, icon, count: count + 1 }));
            sheet.current?.present();
          }}
        />
      ))}
      <MyBottomSheet myRef={sheet} enabledGesture={false} title={nameOf(opened.mode)}>
        <SetpointSheetContent
          key={opened.count}
          mode={opened.mode}
          icon={opened.icon}
          title={nameOf(opened.mode)}
          current={setpointOf(opened.mode)}
          cancel={close}
          validate={(mode, setpoint) => {
            close();
            followSave(itemId, saveModeSetpoint(itemId, mode, setpoint));
          }}
        />
      </MyBottomSheet>
    </>
  );
}
