import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { changeSetup } from "@/cloud/commands/changeSetup";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { EditFieldSheet } from "@/ui";

interface NameLineProps {
  itemId: RecordId;
  title?: string;
}

/** A device's name on its settings page, and the sheet that changes it. */
export function NameLine({ itemId, title }: NameLineProps) {
  const { t } = useTranslation();
  const name = useAppSelector((state) => getObjectById(state, itemId)?.name);
  const label = t("qrbasic:INPUT_OBJECT_LABEL");
  const rename = (wanted: string) =>
    changeSetup({ owner: itemId, path: ["name"] }, wanted, () => Api.renameObject(itemId, wanted));
  return <EditFieldSheet title={title ?? label} placeholder={label} value={name} onValidate={rename} />;
}
