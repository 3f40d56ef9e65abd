import type { ComponentProps } from "react";
import Svg, { Path } from "react-native-svg";

type StrokeIconProps = ComponentProps<typeof Svg> & { color?: string };

function StrokeIcon({ color = "#000", d, ...root }: StrokeIconProps & { d: string }) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...root}>
      <Path
        d={d}
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeMiterlimit={10}
      />
    </Svg>
  );
}

export function SvgArrowLeft(props: StrokeIconProps) {
  return <StrokeIcon {...props} d="M9.57 5.93 3.5 12l6.07 6.07M20.5 12H3.67" />;
}

export function SvgAddCircle(props: StrokeIconProps) {
  return <StrokeIcon {...props} d="M12 22a10 10 0 1 0 0-20 10 10 0 0 0 0 20ZM8 12h8M12 8v8" />;
}
