import { useTranslation } from "react-i18next";
import type { RecordId } from "@/records/types";
import { useTheme } from "@/theme";
import { Button } from "@/ui";
import { useObjectDeletion } from "./useObjectDeletion";

interface DeleteObjectButtonProps {
  title?: string;
  /** The device's own gateway record, if it has joined the home as a gateway. */
  gateway?: RecordId;
}

/** Deletes the device whose page shows this button. */
export function DeleteObjectButton({ title, gateway }: DeleteObjectButtonProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const ask = useObjectDeletion(gateway);
  return (
    <Button
      altStyle
      title={title ?? t("DELETE_OBJECT_BUTTON")}
      titleColor={theme.critical_dark}
      onPress={ask}
    />
  );
}
