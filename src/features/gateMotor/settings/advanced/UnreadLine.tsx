import { useTranslation } from "react-i18next";
import type { MotorSetting } from "@/capabilities/boards/pages";
import { showToast } from "@/platform/toasts";
import { SettingsLine } from "@/ui";
import type { BoardSettingsView } from "./useBoardSettings";

export interface SettingOfBoard {
  board: BoardSettingsView;
  setting: MotorSetting;
  title: string;
  subTitle: string;
}

/** The row of a setting that couldn't be read: it shows no value, and asks the board again. */
export function UnreadLine({ board, setting, ...texts }: SettingOfBoard) {
  const { t } = useTranslation("motor");
  const ask = async () => {
    if (!(await board.hasTold(setting))) showToast(t("BLE_TESTING_FAILED"));
  };
  return <SettingsLine {...texts} displayText={t("TEST_TRY_AGAIN")} callback={ask} />;
}
