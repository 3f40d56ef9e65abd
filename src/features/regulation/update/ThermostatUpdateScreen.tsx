import { useNavigation } from "@react-navigation/native";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { useTheme } from "@/theme";
import { Page } from "@/ui";
import { ThermostatWizard } from "./ThermostatWizard";

interface ThermostatUpdateScreenProps {
  route: { params: { itemId: RecordId } };
}

/** Changes a regulation's probe, heaters and delay. */
export function ThermostatUpdateScreen({ route: { params } }: ThermostatUpdateScreenProps) {
  const { baseColors } = useTheme();
  const navigation = useNavigation<Navigation>();
  return (
    <Page style={{ backgroundColor: baseColors.bgColor }}>
      <ThermostatWizard itemId={params.itemId} goBack={navigation.goBack} />
    </Page>
  );
}
