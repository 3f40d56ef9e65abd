import { useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { brandConfig, colors, fontSizes, space, useTheme } from "@/theme";
import type { FormInputProps } from "./FormInput";
import { HiddenTextToggle } from "./HiddenTextToggle";
import { InputWrapper } from "./InputWrapper";

type BottomSheetFormInputProps = Omit<
  FormInputProps,
  | "ref"
  | "error"
  | "bgColor"
  | "focusedBorderColor"
  | "inputContainerStyle"
  | "parentFocus"
  | "startWrapperFocused"
  | "passwordToggle"
  | "showIconName"
  | "hideIconName"
>;

/** `FormInput` for fields inside a bottom sheet. */
export function BottomSheetFormInput({
  placeholder,
  color,
  secureTextEntry = false,
  iconColor,
  inputStyle,
  addTestId,
  testUndefined,
  onFocus,
  onBlur,
  ...inputProps
}: BottomSheetFormInputProps) {
  const { theme } = useTheme();
  const [isFocused, setFocused] = useState(false);
  const [isHidden, setHidden] = useState(secureTextEntry);

  return (
    <InputWrapper
      placeholder={placeholder}
      isFocused={isFocused}
      value={inputProps.value}
      borderColor={colors.greyMedium}
      labelColor={color}
    >
      <View style={styles.box}>
        <TextInput
          accessibilityLabel={placeholder}
          {...inputProps}
          secureTextEntry={isHidden}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.input,
            { color: color ?? theme.neutral_lighter },
            secureTextEntry && styles.besideEye,
            inputStyle,
          ]}
          testID={(testUndefined ?? addTestId)?.testID ?? inputProps.testID}
        />
        {secureTextEntry && (
          <HiddenTextToggle isHidden={isHidden} onToggle={() => setHidden(!isHidden)} color={iconColor} />
        )}
      </View>
    </InputWrapper>
  );
}

const styles = StyleSheet.create({
  box: { height: 50, justifyContent: "center" },
  input: {
    flex: 1,
    paddingHorizontal: space.l,
    fontSize: fontSizes.label,
    fontFamily: brandConfig.fontName,
    outlineWidth: 0,
    outlineStyle: "solid",
  },
  besideEye: { paddingRight: 52 },
});
