import { useTranslation } from "react-i18next";
import { space } from "@/theme";
import { P } from "./textElements";

/** Shown in place of an empty list. */
export function NothingYet() {
  const { t } = useTranslation();
  return (
    <P centered style={{ margin: space.xl }}>
      {t("translation:NOTHING_YET")}
    </P>
  );
}
