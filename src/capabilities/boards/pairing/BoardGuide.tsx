import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { Button, GuidePage, type GuidePageProps, PageIndicators, Pager, WizardPage } from "@/ui";
import { CheckBlueToothScreen } from "./CheckBlueToothScreen";
import { useGuidePages } from "./useGuidePages";

export interface BoardGuideProps {
  title: string;
  /** A page without `buttons` gets one that leads to the next page. */
  pages: (Omit<GuidePageProps, "buttons"> & { buttons?: (goNext: () => void) => ReactNode })[];
  next: RouteTaking<undefined>;
  /** Label of a button that skips the rest of the guide. */
  skip?: string;
  /** Whether the guide asks the user to switch Bluetooth on. */
  needsBluetooth?: boolean;
}

/** Tells the user, page by page, what to do before a board is set up. */
export function BoardGuide({ title, pages, next, skip, needsBluetooth = true }: BoardGuideProps) {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const { navigation } = useStep();
  const { page, pagerProps, goNextFrom, goBack, goOn } = useGuidePages(pages.length, next);
  return (
    <WizardPage title={title} goBack={goBack}>
      {needsBluetooth && <CheckBlueToothScreen onCancelBluetooth={navigation.goBack} />}
      <Pager {...pagerProps}>
        {pages.map(({ buttons, ...content }, index) => (
          <GuidePage
            key={content.title}
            {...content}
            buttons={buttons?.(goNextFrom(index)) ?? <Button title={t("NEXT")} onPress={goNextFrom(index)} />}
          />
        ))}
      </Pager>
      <View style={styles.foot}>
        <PageIndicators currentPageIndex={page} maxPages={pages.length} color={theme.neutral_dark} />
        {skip && <Button altStyle noBorder title={skip} onPress={goOn} />}
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  foot: { paddingHorizontal: space.xl, paddingBottom: space.s, gap: space.s },
});
