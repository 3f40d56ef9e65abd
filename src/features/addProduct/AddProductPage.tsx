import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useTheme } from "@/theme";
import { type ExtraButton, Page, PageBody, PageFoot, PageHeader, useReservedFoot } from "@/ui";

interface AddProductPageProps {
  title: string;
  /** Adds a button that returns to the first page of the wizard. */
  close?: boolean;
  headerButtons?: readonly ExtraButton[];
  children: ReactNode;
}

/** The frame of the catalogue and its small wizards: a white sheet under a dark header. */
export function AddProductPage({ title, close, headerButtons, children }: AddProductPageProps) {
  const { theme } = useTheme();
  useReservedFoot();
  const backgroundColor = theme.primary_2_darker;
  return (
    <Page style={{ backgroundColor }} edges={["top"]}>
      <PageHeader
        title={title}
        bgColor={backgroundColor}
        color={theme.neutral_lighter}
        close={close}
        extraButtons={headerButtons}
      />
      <PageBody style={styles.body}>{children}</PageBody>
      <PageFoot />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { overflow: "hidden" },
});
