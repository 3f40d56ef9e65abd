import { useTranslation } from "react-i18next";
import { type BoardCreation, BoardSilent } from "@/capabilities/boards/pages";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { Button, GuidePage, Waiting } from "@/ui";

interface CreationPageProps {
  creation: BoardCreation;
  /** The user has read that the board belongs to another account. */
  onElsewhere: () => void;
}

/** Replaces a page while the board gets its record, and tells why it got none. */
export function CreationPage({ creation: { stage, create, startOver }, onElsewhere }: CreationPageProps) {
  const { t } = useTranslation("motor");
  const leaveWizard = useLeaveWizard();

  switch (stage) {
    case "board_not_read":
      return <BoardSilent onRetry={create} />;
    case "object_exists":
      return (
        <GuidePage
          picture="error"
          title={t("CYLINDER_AUTOCREATED_OBJECT_EXISTS_TITLE")}
          body={t("CYLINDER_AUTOCREATED_OBJECT_EXISTS_BODY")}
          buttons={<Button title={t("CREATE_ABORT_BUTTON")} onPress={() => leaveWizard()} />}
        />
      );
    case "object_exists_elsewhere":
      return (
        <GuidePage
          picture="error"
          title={t("CYLINDER_AUTOCREATED_OBJECT_EXISTS_ELSEWHERE")}
          buttons={<Button title={t("translation:OK")} onPress={onElsewhere} />}
        />
      );
    case "failed":
      return (
        <GuidePage
          picture="error"
          title={t("AUTOLEARN_ERROR")}
          body={t("CREATE_FAILED_BODY")}
          buttons={
            <>
              <Button title={t("TEST_TRY_AGAIN")} onPress={create} />
              <Button altStyle title={t("CLOSE")} onPress={startOver} />
            </>
          }
        />
      );
    default:
      return (
        <GuidePage
          picture="house"
          title={t("REQUESTING_TITLE")}
          body={t("REQUESTING_BODY")}
          buttons={<Waiting />}
        />
      );
  }
}
