/*
 * Draws a pressable row with a title, a description and a round picture at the right. The picture
 * is the caller's illustration if there is one, otherwise an icon that getIcon finds by product or
 * category.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Illustration, type IllustrationName } from "@/icons";
import { Pressable } from "@/platform/press";
import { colors, space, useTheme } from "@/theme";
import { ItemListDescription, ItemListTitle } from "@/ui";
import { getIcon } from "./getIcon";

/**
 * Half of this is the corner radius: 56 wide with a radius of 28 gives a circle, and what sticks
 * out of it is cut off.
 */
const AVATAR_SIZE = 56;

interface ListItemProps {
  title: string;
  subtitle: string;
  leftAvatar?: { source?: IllustrationName };
  /** Without a picture, the icon of this product's category is shown. */
  productType?: string;
  realCat?: string;
  /**
   * Applied after the row's own style, so it can override it, but before the dimming of a pressed
   * row.
   */
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
}

function Avatar({ children }: { children: ReactNode }) {
  return <View style={styles.avatar}>{children}</View>;
}

/** A row of the catalogue. */
export function ListItem({
  title,
  subtitle,
  leftAvatar,
  productType,
  realCat,
  containerStyle,
  onPress,
}: ListItemProps) {
  const { theme } = useTheme();
  // The product's id goes before the category's name. With neither of them and no picture, the
  // circle stays empty.
  const iconOwner = productType ?? realCat;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, containerStyle, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <ItemListTitle>{title}</ItemListTitle>
        <ItemListDescription color={theme.neutral_dark}>{subtitle}</ItemListDescription>
      </View>
      <Avatar>
        {leftAvatar?.source ? (
          <Illustration name={leftAvatar.source} />
        ) : (
          iconOwner && getIcon(iconOwner, theme)
        )}
      </Avatar>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 96,
    flexDirection: "row",
    alignItems: "center",
    gap: space.l,
    padding: space.l,
    borderRadius: 16,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: space.xs },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: AVATAR_SIZE / 2,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.white,
  },
});
