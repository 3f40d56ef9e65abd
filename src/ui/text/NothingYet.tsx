import { useTranslation } from "react-i18next";
import { P } from "./textElements";

/** In place of a list without entries. */
export function NothingYet() {
  const { t } = useTranslation();
  return (
    <P centered style={{ margin: 24 }}>
      {t("translation:NOTHING_YET")}
    </P>
  );
}
