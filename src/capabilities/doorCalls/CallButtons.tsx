import { useState } from "react";
import { useTranslation } from "react-i18next";
import { PureIconRender } from "@/icons";
import { Pressable, type PressableProps } from "@/platform/press";
import { colors } from "@/theme";
import { StyledIconWrapperBlockView, touched, useHold } from "@/ui";

interface RoundCallButtonProps {
  onPress: () => void;
  /** Diameter in px. */
  size?: number;
  backgroundColor?: string;
  /** Turns grey under the finger. */
  isHighlighted?: boolean;
}

interface RoundButtonProps extends RoundCallButtonProps, Pick<PressableProps, "showsAfter"> {
  icon: string;
  label: string;
  backgroundColor: string;
}

function RoundButton({
  icon,
  label,
  onPress,
  size = 64,
  backgroundColor,
  isHighlighted = false,
  showsAfter,
}: RoundButtonProps) {
  const [isPressed, setPressed] = useState(false);
  useHold(touched, isPressed);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      showsAfter={showsAfter}
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
    >
      <StyledIconWrapperBlockView
        size={size}
        backgroundColor={isHighlighted && isPressed ? colors.greyLight : backgroundColor}
      >
        <PureIconRender img={icon} size={size} fill={colors.white} />
      </StyledIconWrapperBlockView>
    </Pressable>
  );
}

export function CallButton({ backgroundColor = "#00FF00", ...props }: RoundCallButtonProps) {
  const { t } = useTranslation("doorCalls");
  return (
    <RoundButton
      icon="phone-call"
      label={t("ANSWER")}
      backgroundColor={backgroundColor}
      // The door's picture takes a moment.
      showsAfter={3000}
      {...props}
    />
  );
}

export function HangUpButton({ backgroundColor = colors.red, ...props }: RoundCallButtonProps) {
  const { t } = useTranslation("doorCalls");
  return (
    <RoundButton icon="phone-hangup" label={t("HANG_UP")} backgroundColor={backgroundColor} {...props} />
  );
}
