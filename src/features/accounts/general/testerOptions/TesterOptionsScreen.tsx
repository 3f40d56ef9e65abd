import { useTranslation } from "react-i18next";
import { ScreenContainer } from "../../profile";
import { BorvaneMaintenanceOption } from "./BorvaneMaintenanceOption";
import { OptionSwitch } from "./OptionSwitch";

export function TesterOptionsScreen() {
  const { t } = useTranslation();
  return (
    <ScreenContainer headerTitle={t("account:TESTER_OPTIONS")}>
      <OptionSwitch
        option="addDevObjects"
        title={t("account:TESTER_ADD_DEV_OBJECTS")}
        subTitle={t("account:TESTER_ADD_DEV_OBJECTS_DESCRIPTION")}
      />
      <OptionSwitch
        option="addDevCategories"
        title={t("account:TESTER_ADD_DEV_CATEGORIES")}
        subTitle={t("account:TESTER_ADD_DEV_CATEGORIES_DESCRIPTION")}
      />
      <BorvaneMaintenanceOption />
    </ScreenContainer>
  );
}
