import { useTranslation } from "react-i18next";
import { Answers } from "@/ui";
import { ThermostatIcon } from "../../ThermostatIcon";

const modes = ["comfort", "eco", "night", "frost_free"];

/** Asks for one of the modes that a thermostat has when it is created. */
export function ModeRadioSelect({ callback }: { callback: (mode: string) => void }) {
  const { t } = useTranslation();
  const answers = modes.map((value) => ({
    value,
    label: t(`statuses:${value}`),
    icon: <ThermostatIcon status={value} />,
  }));
  return <Answers datas={{ answers }} onAnswerSelect={callback} />;
}
