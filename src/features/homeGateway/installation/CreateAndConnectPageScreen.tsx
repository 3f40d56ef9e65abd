import { StackActions } from "@react-navigation/native";
import { type ComponentProps, useState } from "react";
import { useTranslation } from "react-i18next";
import { BoardSilent, useBleWizard, useBoardCreation } from "@/capabilities/boards/pages";
import type { CreationStage } from "@/device/creation/useCreation";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, Waiting, WizardPage } from "@/ui";

const automaticName = () => `My Orbelle${Math.ceil(Math.random() * 1000)}`;

/** Registers the gateway on the account, while the phone is still connected to its board. */
export function CreateAndConnectPageScreen() {
  const { t } = useTranslation("orbelle");
  const { navigation, params, goTo } = useStep<"ConnectAndCreate">();
  const { givenName } = useBleWizard();
  const leaveWizard = useLeaveWizard();
  /** Chosen only once, so that each attempt uses the same name. */
  const [name] = useState(() => params.name || givenName || automaticName());
  const { stage, create } = useBoardCreation({
    form: {
      typeName: "Orbelle_482350",
      realName: (boardId) => `gate/482350/${boardId}`,
      name,
    },
  });

  const end = <Button title={t("translation:OK")} onPress={() => leaveWizard()} />;
  const pages: Record<Exclude<CreationStage, "board_not_read">, ComponentProps<typeof GuidePage>> = {
    idle: { picture: "homeGateway", buttons: <Button title={t("CREATE ON SERVER")} onPress={create} /> },
    request: { picture: "homeGateway", body: t("CREATE_ON_SERVER_REQUEST"), buttons: <Waiting /> },
    object_exists: { picture: "homeGateway", body: t("CREATE_ON_SERVER_OBJECT_EXIST"), buttons: end },
    object_exists_elsewhere: {
      picture: "error",
      title: t("CREATE_ON_SERVER_OBJECT_EXIST_ELSEWHERE"),
      buttons: end,
    },
    created: {
      picture: "success",
      body: "Object created On Server",
      buttons: <Button title="NEXT" onPress={() => goTo(params.next ?? "WifiSetUp")} />,
    },
    failed: {
      picture: "error",
      title: t("motor:AUTOLEARN_ERROR"),
      body: t("CREATE_ON_SERVER_FAILED"),
      buttons: <Button title={t("alerts:TRY_AGAIN")} onPress={create} />,
    },
  };
  return (
    <WizardPage
      title={t("CONNECT_HEADER_TITLE")}
      // Skips the naming step, and returns to the search.
      goBack={() => navigation.dispatch(StackActions.pop(2))}
    >
      {stage === "board_not_read" ? <BoardSilent onRetry={create} /> : <GuidePage {...pages[stage]} />}
    </WizardPage>
  );
}
