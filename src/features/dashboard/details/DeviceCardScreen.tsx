import type { RecordId } from "@/records/types";
import { useTheme } from "@/theme";
import { Page } from "@/ui";
import { DeviceCardPage } from "./DeviceCardPage";

interface DeviceCardScreenProps {
  route: { params?: { itemId?: RecordId } };
}

/** For routes that have no page of their own for a device. */
export function DeviceCardScreen({ route }: DeviceCardScreenProps) {
  const { theme } = useTheme();
  return (
    <Page style={{ backgroundColor: theme.forcedWhite }}>
      <DeviceCardPage itemId={route.params?.itemId ?? -1} />
    </Page>
  );
}
