import { useTranslation } from "react-i18next";
import { useTheme } from "@/theme";
import { Button } from "@/ui";
import type { Deletion } from "../commands/deleteDevice";
import { useObjectDeletion } from "./useObjectDeletion";

interface DeleteObjectButtonProps {
  title?: string;
  /** Where deleting the device's own record isn't what deletes the device. */
  remove?: Deletion;
}

/** Deletes the device of the page that it stands on. */
export function DeleteObjectButton({ title, remove }: DeleteObjectButtonProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const ask = useObjectDeletion(remove);
  return (
    <Button
      altStyle
      title={title ?? t("DELETE_OBJECT_BUTTON")}
      titleColor={theme.critical_dark}
      onPress={ask}
    />
  );
}
