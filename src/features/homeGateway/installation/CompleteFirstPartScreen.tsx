import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Validation } from "@/animations/Validation";
import { Pressable } from "@/platform/press";
import { useInFront } from "@/shell/navigation/useInFront";
import { useStep } from "@/shell/navigation/useStep";
import { space } from "@/theme";
import { H1, WizardPage } from "@/ui";

const READING_TIME = 3000;

/** The gateway is installed: back to where the wizard was opened, after a moment or a tap. */
export function CompleteFirstPartScreen() {
  const { t } = useTranslation("motor");
  const { params, goTo } = useStep<"CompleteOrbelle">();
  const inFront = useInFront();

  const end = () => goTo(params.next ?? "AddGenericProduct");
  const endAlone = useEffectEvent(() => inFront().then(end));
  useEffect(() => {
    const timer = setTimeout(endAlone, READING_TIME);
    return () => clearTimeout(timer);
  }, []);

  return (
    <WizardPage noHeader>
      <Pressable accessibilityRole="button" style={styles.page} onPress={end}>
        <View style={styles.picture}>
          <Validation />
        </View>
        {/* Android names the button by its texts, but for those that are reached on their own. */}
        <H1 centered accessible={false}>
          {t("PAIRING_COMPLETE")}
        </H1>
      </Pressable>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", padding: space.xl, gap: space.xl },
  picture: { width: 160, height: 160 },
});
