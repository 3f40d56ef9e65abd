import { useState } from "react";
import { useUser } from "@/shell/UserContext";
import { useTheme } from "@/theme";
import { MultiPurposeLine } from "@/ui";

interface OptionSwitchProps {
  option: string;
  title: string;
  subTitle?: string;
  onChange?: (isOn: boolean) => void;
}

export function OptionSwitch({ option, title, subTitle, onChange }: OptionSwitchProps) {
  const { theme } = useTheme();
  const { testerOptions, addTesterOption, removeTesterOption } = useUser();
  const [isOn, setOn] = useState(testerOptions[option] === true);

  const change = (_: unknown, value: boolean) => {
    if (value) addTesterOption(option);
    else removeTesterOption(option);
    setOn(value);
    onChange?.(value);
  };

  return (
    <MultiPurposeLine
      title={title}
      titleStyle={{ fontWeight: "bold" }}
      subTitle={subTitle}
      subtitleStyle={{ color: theme.neutral_medium }}
      actionType="switch"
      switchActiveColor={theme.greenValid}
      bottomLineColor={theme.neutral_light}
      value={isOn}
      callback={change}
    />
  );
}
