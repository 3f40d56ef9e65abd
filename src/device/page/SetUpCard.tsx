import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors, space } from "@/theme";
import { Button, H3, P, StyledIconWrapperBlockView, TextTheme } from "@/ui";

interface SetUpCardProps {
  icon: ReactNode;
  title: string;
  body?: string;
  /** The buttons. */
  children: ReactNode;
}

interface CardButtonProps {
  title: string;
  onPress: () => void;
  noBorder?: boolean;
}

export function CardButton(props: CardButtonProps) {
  return <Button altStyle titleColor={colors.white} underlayColor={colors.gleam} {...props} />;
}

/** Stands in place of a device's control while something keeps the device from being driven. */
export function SetUpCard({ icon, title, body, children }: SetUpCardProps) {
  return (
    <View style={styles.panel}>
      <TextTheme textColor={colors.white} textAlign="center">
        <StyledIconWrapperBlockView size={64} backgroundColor={colors.white}>
          {icon}
        </StyledIconWrapperBlockView>
        <View>
          <H3 centered>{title}</H3>
          {!!body && <P>{body}</P>}
        </View>
        <View style={styles.buttons}>{children}</View>
      </TextTheme>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    alignItems: "center",
    gap: space.l,
    padding: space.xl,
    backgroundColor: colors.black,
  },
  buttons: { alignSelf: "stretch", gap: space.s },
});
