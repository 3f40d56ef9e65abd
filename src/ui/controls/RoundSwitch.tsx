import { PureIconRender } from "@/icons";
import { useTheme } from "@/theme";
import { RoundButton, type RoundButtonProps } from "./RoundButton";

interface RoundSwitchProps extends RoundButtonProps {
  /** Name of the device's icon. */
  img: string;
  /** State pictures to lay over the icon. */
  activeStatusesImages?: readonly (string | undefined)[];
}

export function RoundSwitch({ img, activeStatusesImages, ...button }: RoundSwitchProps) {
  const { theme } = useTheme();
  return (
    <RoundButton {...button} role="switch">
      {({ size, color }) => (
        <PureIconRender
          img={img}
          size={size}
          fill={color}
          greenOn={theme["widget--round--wrapper--color--border"]}
          activeStatusesImages={activeStatusesImages}
        />
      )}
    </RoundButton>
  );
}
