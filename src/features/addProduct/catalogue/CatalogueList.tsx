/*
 * Wraps the rows it is given in the wizard's page, under a heading. The heading sits inside the
 * ScrollView and so scrolls away with the rows.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { space } from "@/theme";
import { H1 } from "@/ui";
import { AddProductPage } from "../AddProductPage";

interface CatalogueListProps {
  /**
   * Shown as it is, so the caller must pass text that is already translated.
   */
  question: string;
  /** The rows. */
  children: ReactNode;
}

/** A page of the catalogue: what to choose, and the rows to choose from. */
export function CatalogueList({ question, children }: CatalogueListProps) {
  const { t } = useTranslation();
  return (
    <AddProductPage title={t("addProduct:ADD_A_PRODUCT")}>
      <ScrollView contentContainerStyle={styles.list}>
        <H1 style={styles.question}>{question}</H1>
        {children}
      </ScrollView>
    </AddProductPage>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.xl, gap: space.m },
  question: { marginBottom: space.m },
});
