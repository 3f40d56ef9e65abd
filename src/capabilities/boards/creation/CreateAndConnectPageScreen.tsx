import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useInFront } from "@/shell/navigation/useInFront";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { tellFailure } from "@/shell/tellFailure";
import { Button, GuidePage, Pager, type PagerHandle, WizardPage } from "@/ui";
import { useBleWizard } from "../wizard/BleWizardContext";
import { useBoardCreation } from "./useBoardCreation";

/** Creates a gate's record without the rest of the installation, for those who test boards. */
export function CreateAndConnectPageScreen() {
  const { t } = useTranslation("motor");
  const { navigation } = useStep();
  const { connectDevice } = useBleWizard();
  const leaveWizard = useLeaveWizard();
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  const inFront = useInFront();
  const { stage, create } = useBoardCreation({ onCreated: () => inFront().then(() => leaveWizard()) });

  useEffect(() => {
    connectDevice();
  }, [connectDevice]);

  const tryCreating = async () => {
    const outcome = await create();
    if (outcome && outcome !== "created") tellFailure();
  };
  return (
    <WizardPage
      title={t("WIFI_HEADER_TITLE")}
      goBack={() => (page === 0 ? navigation.goBack() : pager.current?.setPage(0))}
    >
      <Pager ref={pager} onPageSelected={setPage}>
        <GuidePage
          title={t("WIFI_TITLE")}
          buttons={
            <Button
              disabled={stage === "request"}
              title={t("CREATE_ON_SERVER_FIRST_BUTTON")}
              onPress={tryCreating}
            />
          }
        />
        <GuidePage
          title="PAGE 2"
          buttons={
            <Button title={t("WIFI_CONNECT_BUTTON")} onPress={() => navigation.navigate("AddMotorTest")} />
          }
        />
      </Pager>
    </WizardPage>
  );
}
