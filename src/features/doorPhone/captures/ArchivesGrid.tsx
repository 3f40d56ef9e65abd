import { StyleSheet, View } from "react-native";
import { space, useTheme } from "@/theme";
import { H2, PressArea, RightChevron } from "@/ui";
import type { ArchiveCapture } from "./archive";
import { ThumbnailButton } from "./ThumbnailButton";

interface ArchivesGridProps {
  title?: string;
  /** Makes the title a button. */
  titleCallback?: () => void;
  items?: readonly ArchiveCapture[];
  callback: (capture: ArchiveCapture) => void;
}

/** Captures as tiles under a title. */
export function ArchivesGrid({ title, titleCallback, items = [], callback }: ArchivesGridProps) {
  const { theme } = useTheme();
  const heading = title && <H2 color={theme.onBody}>{title}</H2>;
  return (
    <View>
      {titleCallback ? (
        <PressArea onPress={titleCallback} accessibilityLabel={title} style={styles.title}>
          {heading}
          <RightChevron color={theme.onBody} />
        </PressArea>
      ) : (
        heading && <View style={styles.title}>{heading}</View>
      )}
      <View style={styles.tiles}>
        {items.map((capture) => (
          <ThumbnailButton key={capture.id} capture={capture} onPress={callback} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    minHeight: 44,
    paddingHorizontal: space.xs,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  tiles: { flexDirection: "row", flexWrap: "wrap" },
});
