import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { succeeded } from "@/cloud/results";
import { hasHeaters } from "@/device/heat/hasHeaters";
import type { Navigation } from "@/shell/navigation/routes";
import { tellFailure } from "@/shell/tellFailure";
import { useUser } from "@/shell/UserContext";
import { useTheme } from "@/theme";
import { Button, useDialog } from "@/ui";
import { DeletionCodeDialog } from "./DeletionCodeDialog";
import { DeletionDialog } from "./DeletionDialog";

/** Deletes the account after two confirmations, the second with a mailed code. */
export function DeleteAccountButton() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useNavigation<Navigation>();
  const { email, socialLoginEmail, askDeleteCode, deleteUserAccount } = useUser();
  const dialog = useDialog();

  async function deleteAccount(userCode: string, isWanted: () => boolean, end: () => void) {
    const result = await deleteUserAccount({ userCode }, isWanted);
    if (result === undefined) return;
    end();
    if (succeeded(result)) navigate("Auth", { screen: "Access" });
    else tellFailure(result);
  }

  async function warn() {
    const hasCode = await dialog.show<boolean>((answer) => (
      <DeletionDialog
        title={t("account:DELETE_ACCOUNT_CONFIRM_TITLE")}
        text={[t("account:DELETE_ACCOUNT_CONFIRM_BODY"), hasHeaters() && t("account:DELETE_ACCOUNT_HEATERS")]
          .filter(Boolean)
          .join("\n\n")}
        confirm={async (isWanted) => {
          const result = await askDeleteCode();
          if (succeeded(result)) answer(true);
          else if (isWanted()) tellFailure(result);
        }}
        close={answer}
      />
    ));
    if (!hasCode) return;
    dialog.show((end) => (
      <DeletionCodeDialog
        email={socialLoginEmail ?? email}
        deleteAccount={(code, isWanted) => deleteAccount(code, isWanted, end)}
        close={end}
      />
    ));
  }

  return (
    <Button
      altStyle
      title={t("account:DELETE_ACCOUNT_BUTTON")}
      titleColor={theme.critical_dark}
      onPress={warn}
      testID="delete-account"
    />
  );
}
