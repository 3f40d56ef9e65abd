import { NavigationContext } from "@react-navigation/native";
import { type FunctionComponent, useCallback, useContext, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";
import { useReadyWhenDrawn } from "@/shell/navigation/useReadyWhenDrawn";
import { colors, space } from "@/theme";
import { Button, TryAgain, Waiting } from "@/ui";

type Rare = typeof import("./rare");

let loaded: Rare | undefined;

async function load(): Promise<Rare> {
  loaded = await import("./rare");
  return loaded;
}

/** Fetches the rarely opened pages ahead, so that they open at once, and without network too. */
export function prefetchRarePages() {
  // Opening a page tries again, and tells the user if that fails, too.
  load().catch(() => undefined);
}

// biome-ignore lint/suspicious/noExplicitAny: any props will do here: `PropsOf` reads each page's own.
type Page = FunctionComponent<any>;
type PageName = { [Name in keyof Rare]: Rare[Name] extends Page ? Name : never }[keyof Rare];
type PropsOf<Name extends PageName> = Rare[Name] extends (props: infer Props) => unknown
  ? unknown extends Props
    ? object
    : Props
  : never;

/** Names of the pages that can be given these props. */
export type PageTaking<Props> = {
  [Name in PageName]: Props extends PropsOf<Name> ? Name : never;
}[PageName];

function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  // `undefined` on a locked phone, which shows a call without a navigator.
  const navigation = useContext(NavigationContext);
  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        <Illustration name="offline" />
      </View>
      <TryAgain text={t("INTERNET_NOT_AVAILABLE")} onPress={onRetry} />
      {navigation?.canGoBack() && (
        <Button justWidth altStyle title={t("CANCEL")} onPress={navigation.goBack} />
      )}
    </View>
  );
}

/**
 * A component of `rare.ts`, whose code is loaded when it is first shown. Until then, the user sees that it is loading.
 */
export function lazy<Name extends PageName>(
  name: Name,
  backgroundColor = colors.white,
): FunctionComponent<PropsOf<Name>> {
  const find = (pages: Rare | undefined) => pages?.[name] as Page | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each entry, while the module loads.
  return function LazyScreen(props: PropsOf<Name>) {
    const [Screen, setScreen] = useState(() => find(loaded));
    const [isFailed, setFailed] = useState(false);

    const start = useCallback(() => {
      setFailed(false);
      load().then(
        (pages) => setScreen(() => find(pages)),
        () => setFailed(true),
      );
    }, []);
    useEffect(() => {
      // Asks `Screen`, not `loaded`: the code may have come after this was drawn.
      if (!Screen) start();
    }, [Screen, start]);
    useReadyWhenDrawn(Screen);

    if (Screen) return <Screen {...props} />;
    if (isFailed) return <LoadFailure onRetry={start} />;
    return (
      <View style={[styles.page, { backgroundColor }]}>
        <Waiting />
      </View>
    );
  };
}

/** Like `lazy`, for the pages that a device's `kind.ts` names. The types check that the page takes these `Props`. */
export const lazyWithProps = <Props extends object>(name: PageTaking<Props>, backgroundColor?: string) =>
  lazy(name, backgroundColor) as unknown as FunctionComponent<Props>;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: space.xl,
    backgroundColor: colors.white,
  },
  picture: { width: "100%", height: 240 },
});
