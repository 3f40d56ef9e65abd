import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { space } from "@/theme";
import { P, TryAgain } from "@/ui";
import { ArchivesGrid } from "./ArchivesGrid";
import { useCaptures } from "./useCaptures";

/** How many captures are shown: two rows on a phone. */
const SHOWN = 8;

/** What the door phone recorded last, and the way to its archive. */
export function LatestCaptures({ itemId }: { itemId: RecordId }) {
  const { t } = useTranslation("doorkeeper");
  const navigation = useNavigation<Navigation>();
  const { captures, isFailed, load } = useCaptures(itemId);
  return (
    <View style={styles.strip}>
      <ArchivesGrid
        title={t("EVENTS")}
        titleCallback={() => navigation.navigate("VdpArchiveHome", { itemId })}
        items={captures?.slice(0, SHOWN)}
        callback={(archiveDatas) =>
          navigation.navigate("VdpArchivePlayer", { itemId, archiveDatas, captures })
        }
      />
      {captures?.length === 0 && <P style={styles.empty}>{t("NO_CAPTURES")}</P>}
      {isFailed && <TryAgain text={t("CAPTURES_NOT_LOADED")} onPress={load} />}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: space.m, paddingBottom: space.xl },
  empty: { paddingHorizontal: space.xs },
});
