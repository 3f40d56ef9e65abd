/*
 * Leads the user through one page per drive and a closing page, in a pager that can't be swiped.
 * The slide on a drive's page hands its positions to useLeafSlides, whose isStopped enables the
 * button to the next page and whose slideKey remounts the pages. The gate type, read on opening
 * and again at each step forward, decides whether the second drive's page is passed over and which
 * titles appear. Going forward waits until the board has answered a stop, while going back or
 * closing sends the stop and moves on at once.
 */
import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { GatePage, isReadable, useBleWizard } from "@/capabilities/boards/pages";
import { pictograms } from "@/icons";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import {
  Button,
  GuidePage,
  P,
  Pager,
  type PagerHandle,
  SlideToUnlock,
  useBackButton,
  usePagerAutoRewind,
} from "@/ui";
import { useAbortAssInstall } from "../afterSales/useAbortAssInstall";
import { type Drive, useLeafSlides } from "./useLeafSlides";

/**
 * Same order as the slide's positions in useLeafSlides: 0 closes, 1 stops, 2 opens. The stop names
 * and the labels below the slide follow it too, so all of them must change together.
 */
const actions = [{ icon: pictograms.lock }, { icon: pictograms.pause }, { icon: pictograms.unlock }];

/**
 * A drive's place in this list is also its page index: MOTOR_1_DRIVE has page 0, MOTOR_2_DRIVE
 * page 1, and the closing page comes at 2.
 */
const drives: readonly Drive[] = ["MOTOR_1_DRIVE", "MOTOR_2_DRIVE"];
/** Index of the last page, which asks the user to lock the stops. Each leaf has a page before it. */
const END_PAGE = drives.length;

/** The user drives each leaf as far as it goes, and fixes the mechanical stops there. */
export function PhysicalStopsScreen() {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const { navigation } = useStep();
  const { read } = useBleWizard();
  const askToAbort = useAbortAssInstall();
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  // Undefined until the first count is in; the header shows no title until then.
  const [leaves, setLeaves] = useState<1 | 2>();
  const { orders, isStopped, slideKey, slide, stopDuring, halt } = useLeafSlides();
  usePagerAutoRewind(navigation, pager, setPage);

  /** Resolves to the number of leaves. If the board is silent, its earlier answer is used. */
  const countLeaves = async () => {
    const type = await read("GATE_TYPE");
    // Any readable type but 1 counts as two leaves. Without an earlier answer the fallback is 2,
    // so a silent board leads to a page too many rather than to a drive left out.
    const count = isReadable(type) ? (Number(type) === 1 ? 1 : 2) : (leaves ?? 2);
    setLeaves(count);
    return count;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once; the first read connects.
  useEffect(() => {
    // The status itself isn't used: the gate type is read only once this read has resolved.
    read("BOARD_STATUS").then(countLeaves);
  }, []);

  const goBack = () => {
    // Besides stopping the gate, this drops the current wish, so a goNextFrom still waiting gets
    // undefined and can't turn the page afterwards.
    halt();
    pager.current?.setPage(page - 1);
  };
  useBackButton(page > 0, goBack);
  const close = () => {
    // The question covers the slide, with which the user could stop the gate.
    halt();
    askToAbort();
  };
  // With two leaves, page 0 leads to 1, 1 to 2, and 2 to the next step. With one leaf, page 0
  // leads to 0 + 2 = 2, past the second drive. From the closing page either count gives more than
  // END_PAGE, so the wizard moves on.
  const goNextFrom = (index: number) => async () => {
    // The stop and the new count run side by side, and both must have settled before the page can
    // turn.
    const count = await stopDuring(countLeaves());
    // Without a count the stop wasn't taken or the slide was moved again, so the page stays. The
    // focus is checked because the user may have left the screen during the wait.
    if (!count || !navigation.isFocused()) return;
    const next = index + (count === 1 ? 2 : 1);
    if (next > END_PAGE) navigation.navigate("MotorAutoLearnStack");
    else pager.current?.setPage(next);
  };

  const single = leaves === 1 ? "SINGLE_" : "";
  // The key contains slideKey, so a new number makes React mount the page afresh, and the slide
  // forgets where it stood.
  const slidePage = (drive: Drive, index: number) => (
    <GuidePage
      key={`${drive} ${slideKey}`}
      title={t(`CYLINDER_PHYSICAL_STOPS_TITLE_${index + 1}`)}
      body={t("CYLINDER_PHYSICAL_STOPS_BODY")}
      buttons={
        <Button
          title={t("CYLINDER_PHYSICAL_STOPS_BUTTON")}
          disabled={!isStopped}
          onPress={goNextFrom(index)}
        />
      }
    >
      <View style={[styles.panel, { backgroundColor: theme.primary_1_lighter }]}>
        <View style={styles.slide}>
          <SlideToUnlock
            actions={actions}
            accessibilityLabel={t(`CYLINDER_PHYSICAL_STOPS_TITLE_${index + 1}`)}
            stopNames={["CLOSE", "STOP", "OPEN"].map((label) => t(label))}
            callback={(position) => slide(position, drive)}
          />
        </View>
        <View style={styles.labels}>
          {["CLOSE", "STOP", "OPEN"].map((label) => (
            <P key={label}>{t(label)}</P>
          ))}
        </View>
      </View>
    </GuidePage>
  );
  return (
    <GatePage
      title={leaves && t(`CYLINDER_PHYSICAL_STOPS_${single}HEADER`)}
      goBack={page > 0 ? goBack : undefined}
      closeAction={close}
      orders={orders}
    >
      <Pager ref={pager} initialPage={page} scrollEnabled={false} onPageSelected={setPage}>
        {drives.map(slidePage)}
        <GuidePage
          centered
          picture="physicalStops"
          title={t(`CYLINDER_PHYSICAL_STOPS_${single}END_TITLE`)}
          body={t("CYLINDER_PHYSICAL_STOPS_END_BODY")}
          buttons={<Button title={t("NEXT")} onPress={goNextFrom(END_PAGE)} />}
        />
      </Pager>
    </GatePage>
  );
}

const styles = StyleSheet.create({
  panel: { padding: space.l, borderRadius: 16, gap: space.s },
  slide: { height: 72 },
  labels: { flexDirection: "row", justifyContent: "space-between" },
});
