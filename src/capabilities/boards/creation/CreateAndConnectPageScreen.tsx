import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { succeeded } from "@/cloud/results";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { tellFailure } from "@/shell/tellFailure";
import { Button, GuidePage, Pager, type PagerHandle, WizardPage } from "@/ui";
import { useBleWizard } from "../wizard/BleWizardContext";

/** Creates a gate's record without the rest of the installation, for those who test boards. */
export function CreateAndConnectPageScreen() {
  const { t } = useTranslation("motor");
  const { navigation } = useStep();
  const { connectDevice, doCreateOnServer } = useBleWizard();
  const leaveWizard = useLeaveWizard();
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  const [isCreating, setCreating] = useState(false);

  useEffect(() => {
    connectDevice();
  }, [connectDevice]);

  const create = async () => {
    setCreating(true);
    const isCreated = succeeded(await doCreateOnServer());
    setCreating(false);
    if (isCreated) leaveWizard();
    else tellFailure();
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
            <Button disabled={isCreating} title={t("CREATE_ON_SERVER_FIRST_BUTTON")} onPress={create} />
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
