import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet } from "react-native";
import type { RouteOf } from "@/shell/navigation/routes";
import { failureText } from "@/shell/tellFailure";
import { useUpToDate } from "@/shell/useUpToDate";
import { getNotifications } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { colors, space } from "@/theme";
import { HeaderWithMenu, NothingYet, Page, PageHeader, TryAgain, Waiting } from "@/ui";
import { NotificationItem } from "./NotificationItem";

/** What the cloud last told the user about their devices: the entries of the latest day. */
export function NotificationsScreen({ route }: { route: RouteOf<"Notifications"> }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { sections, load } = useAppSelector(({ notifications }) => notifications);
  const arrived = useAppSelector(({ notificationPush }) => notificationPush.list);
  const read = () => dispatch(getNotifications());
  useUpToDate(read, arrived);

  const title = t("MENU_NOTIFICATIONS");
  const notLoaded = load === "failed" ? <TryAgain text={failureText()} onPress={read} /> : <Waiting />;
  return (
    <Page style={styles.page}>
      {route.params?.header === "back" ? (
        <PageHeader style={styles.header} title={title} />
      ) : (
        <HeaderWithMenu title={title} />
      )}
      <FlatList
        // Lets keyboards scroll the list, although nothing in it takes the focus.
        tabIndex={0}
        role="group"
        aria-label={title}
        data={sections?.[0]?.content}
        ListEmptyComponent={sections ? NothingYet : notLoaded}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => <NotificationItem data={item} />}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: { minHeight: 0, paddingTop: 20, paddingBottom: space.xs },
});
