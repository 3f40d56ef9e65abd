import { StackActions } from "@react-navigation/native";
import { type ComponentProps, useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { type RecordForm, useBleWizard } from "@/capabilities/boards/pages";
import type { ServiceResult } from "@/cloud/results";
import { succeeded } from "@/cloud/results";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, Waiting, WizardPage } from "@/ui";

type Stage = "start" | "request" | "objectExists" | "objectExistsElsewhere" | "created" | "failed";

const refusals: Record<string, Stage | undefined> = {
  object_exists: "objectExists",
  object_exists_elsewhere: "objectExistsElsewhere",
};

function stageOf(result: ServiceResult): Stage {
  if (succeeded(result)) return "created";
  const refusal = result ? result.errMsg : undefined;
  return refusals[refusal ?? ""] ?? "failed";
}

const automaticName = () => `My Orbelle${Math.ceil(Math.random() * 1000)}`;

const formOf = (name: string): RecordForm => ({
  typeName: "Orbelle_482350",
  realName: (boardId) => `gate/482350/${boardId}`,
  name,
});

/** Registers the gateway on the account, while the phone is still connected to its board. */
export function CreateAndConnectPageScreen() {
  const { t } = useTranslation("orbelle");
  const { navigation, params, goTo } = useStep<"ConnectAndCreate">();
  const { doCreateOnServer, setResumeItemId, givenName } = useBleWizard();
  const leaveWizard = useLeaveWizard();
  const [stage, setStage] = useState<Stage>("start");
  /** The same in each attempt. */
  const [name] = useState(() => params.name || givenName || automaticName());

  // Whoever goes back may pair another gateway, which the answer isn't about.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const create = async () => {
    setStage("request");
    const result = await doCreateOnServer(formOf(name));
    if (!isOpen.current) return;
    if (succeeded(result) && result.id !== undefined) setResumeItemId(result.id);
    setStage(stageOf(result));
  };

  const end = <Button title={t("translation:OK")} onPress={() => leaveWizard()} />;
  const pages: Record<Stage, ComponentProps<typeof GuidePage>> = {
    start: { picture: "homeGateway", buttons: <Button title={t("CREATE ON SERVER")} onPress={create} /> },
    request: { picture: "homeGateway", body: t("CREATE_ON_SERVER_REQUEST"), buttons: <Waiting /> },
    objectExists: { picture: "homeGateway", body: t("CREATE_ON_SERVER_OBJECT_EXIST"), buttons: end },
    objectExistsElsewhere: {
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
      // Over the naming step, back to the search.
      goBack={() => navigation.dispatch(StackActions.pop(2))}
    >
      <GuidePage {...pages[stage]} />
    </WizardPage>
  );
}
