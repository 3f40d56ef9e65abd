import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useTheme } from "@/theme";
import { Band, BandScroll, type ExtraButton, HeaderWithBack, Page } from "@/ui";

interface FamilyPageProps {
  title?: string;
  isHeaderShown?: boolean;
  extraButtons?: ExtraButton[];
  children: ReactNode;
}

/** The frame of the pages that a family's list opens. */
export function FamilyPage({ title, isHeaderShown = true, extraButtons, children }: FamilyPageProps) {
  const { baseColors } = useTheme();
  return (
    <Page isWide={!isHeaderShown} style={{ backgroundColor: baseColors.bgColor }}>
      {isHeaderShown && (
        <Band style={[styles.header, { backgroundColor: baseColors.headerBackgroundColor }]}>
          <HeaderWithBack
            title={title}
            themeDependency
            centered
            backSVG
            noShadow
            extraButtons={extraButtons}
          />
        </Band>
      )}
      <BandScroll contentContainerStyle={styles.content}>{children}</BandScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 84, justifyContent: "center" },
  content: { flexGrow: 1 },
});
