import { StyleSheet } from "react-native";
import { DetailsHeader } from "@/device/page/DetailsHeader";
import { useAppGlobal } from "@/shell/AppContext";
import { colors, useTheme } from "@/theme";
import { BandScroll, Page } from "@/ui";
import { TypeDynamicDetails } from "./TypeDynamicDetails";
import { type DetailsRoute, useDetailsPage } from "./useDetailsPage";

function DetailsPage({ route }: { route: DetailsRoute }) {
  const { theme } = useTheme();
  const { isVideoFullscreen } = useAppGlobal();
  const { record, details, settingsButton, isHeaderShown } = useDetailsPage(route);
  // Without a header, the page begins with a call's picture, which fills the page on a phone held sideways.
  const backgroundColor = isHeaderShown ? theme.alt_bgcolor : colors.black;
  const bodyColor = isVideoFullscreen ? colors.black : theme.alt_bgcolor;
  return (
    <Page edges={["top", "left", "right"]} isWide={!isHeaderShown} style={{ backgroundColor }}>
      {isHeaderShown && <DetailsHeader title={record?.name} extraButtons={settingsButton} />}
      <BandScroll
        reachesDown
        style={{ backgroundColor: bodyColor }}
        contentContainerStyle={styles.content}
        bounces={false}
        showsVerticalScrollIndicator={false}
      >
        {/* A notification may lead here before the cloud has told of the device. */}
        {record && <TypeDynamicDetails {...details} />}
      </BandScroll>
    </Page>
  );
}

/** The details of one device. The `key` gives each device a new page: a call may come while another device is open. */
export function ProductDetailsScreen({ route }: { route: DetailsRoute }) {
  return <DetailsPage key={route.params?.itemId} route={route} />;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
