import { type ComponentType, useCallback, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";
import { Button, Waiting } from "@/ui";

/**
 * A screen whose code is loaded when it is first opened: `lazy(async () => (await import("…")).SomeStack)`. Later
 * visits show it at once.
 */
export function lazy<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each entry, while the module loads.
  return function LazyScreen(props: Props) {
    const { t } = useTranslation();
    const [Screen, setScreen] = useState(() => loaded);
    const [isFailed, setFailed] = useState(false);

    const start = useCallback(() => {
      setFailed(false);
      load().then(
        (screen) => {
          loaded = screen;
          setScreen(() => screen);
        },
        () => setFailed(true),
      );
    }, []);
    useEffect(() => {
      if (!loaded) start();
    }, [start]);

    if (Screen) return <Screen {...props} />;
    return (
      <View style={styles.page}>
        {isFailed ? (
          <>
            <View style={styles.picture}>
              <Illustration name="offline" />
            </View>
            <Button justWidth title={t("bluetooth:REPEAT_BUTTON")} onPress={start} />
          </>
        ) : (
          <Waiting />
        )}
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24, backgroundColor: "white" },
  picture: { width: "100%", height: 240, marginBottom: 24 },
});
