import type { ComponentProps, ReactNode } from "react";
import { colors, useTheme } from "@/theme";
import { Page } from "../page/Page";
import { useReservedFoot } from "../page/reservedFoot";
import { TextTheme } from "../text/TextTheme";
import { ScreenHeader } from "./ScreenHeader";

interface WizardPageProps extends ComponentProps<typeof ScreenHeader> {
  /** For pages that only tell how something ended. */
  noHeader?: boolean;
  children: ReactNode;
}

/** One step of an installation: black on white, under the wizards' header. */
export function WizardPage({ noHeader, children, ...header }: WizardPageProps) {
  const { theme } = useTheme();
  useReservedFoot();
  return (
    <Page style={{ backgroundColor: theme.forcedWhite }}>
      <TextTheme textColor={colors.black}>
        {!noHeader && <ScreenHeader {...header} />}
        {children}
      </TextTheme>
    </Page>
  );
}
