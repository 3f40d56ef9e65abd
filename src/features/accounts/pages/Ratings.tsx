import { useTranslation } from "react-i18next";
import { H1, ModalContainer } from "@/ui";

interface RatingsProps {
  close: () => void;
}

export function Ratings(_: RatingsProps) {
  const { t } = useTranslation();
  return (
    <ModalContainer>
      <H1>{t("rating:RATING_QUESTION")}</H1>
    </ModalContainer>
  );
}
