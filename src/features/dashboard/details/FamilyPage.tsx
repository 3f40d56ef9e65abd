import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useTheme } from "@/theme";
import { BandScroll, type ExtraButton, Page, PageHeader } from "@/ui";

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
        <PageHeader
          style={{ backgroundColor: baseColors.headerBackgroundColor }}
          title={title}
          themeDependency
          extraButtons={extraButtons}
        />
      )}
      <BandScroll contentContainerStyle={styles.content}>{children}</BandScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
