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
  // Without a header a call begins the page. In a phone that lies it fills it, too.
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

/** The details of one device. A call may come while another device is open: that one's page starts afresh. */
export function ProductDetailsScreen({ route }: { route: DetailsRoute }) {
  return <DetailsPage key={route.params?.itemId} route={route} />;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
