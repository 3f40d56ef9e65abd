import { format } from "date-fns/format";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { isReadable, useBleWizard } from "@/capabilities/boards/pages";
import { links } from "@/platform/links";
import { useUser } from "@/shell/UserContext";
import { cloudNow } from "@/timing";

/** Prepares a mail to the customer service about a board that belongs to another account. */
export function useSupportMail() {
  const { t } = useTranslation();
  const { email: userId } = useUser();
  const { read } = useBleWizard();
  const [isWriting, setWriting] = useState(false);

  const onMailToClientService = async () => {
    setWriting(true);
    const boardId = await read("BOARD_ID", true);
    // The board may be out of reach: the service then asks for its identifier.
    const motorId = isReadable(boardId) ? boardId : "?";
    const date = format(cloudNow(), "dd/MM/yyyy, HH:mm:ss");
    await links.openMail({
      to: t("account:CLIENT_SERVICE_MAIL_ADDRESS"),
      subject: t("motor:CLIENT_SERVICE_MAIL_SUBJECT", { userId }),
      body: t("motor:CLIENT_SERVICE_MAIL_BODY", { userId, motorId, date }),
    });
    setWriting(false);
  };
  return { isWriting, onMailToClientService };
}
