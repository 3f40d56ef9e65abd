import { useTranslation } from "react-i18next";
import { ScanScreen, useBleWizard } from "@/capabilities/boards/pages";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";
import { P } from "@/ui";

/** Why no gateway was found: once installed, a gateway closes its Bluetooth, and no search finds it. */
function Advice() {
  const { t } = useTranslation("orbelle");
  const { devicesAlreadyHere } = useBleWizard();
  const all = useAppSelector((state) => getObjectsByTypeName(state, "Orbelle_482350", true));
  const unheard = all.filter(({ id }) => !devicesAlreadyHere.some((device) => device.id === id));
  return (
    <>
      {unheard.length > 0 && <P>{t("bluetooth:ALREADY_HERE_IN_NOT_FOUND", { count: unheard.length })}</P>}
      {unheard.map(({ id, name }) => (
        <P key={id}>{`- ${name}`}</P>
      ))}
      <P>{t("BLE_NOT_FOUND_HELP")}</P>
    </>
  );
}

export const OrbelleScan = () => <ScanScreen advice={Advice} />;
