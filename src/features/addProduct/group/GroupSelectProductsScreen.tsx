/*
 * Lets the user tick devices of the chosen kind and creates a group from them. A press on the
 * confirming button runs create, whose stage decides the footer's text and buttons. After a
 * success a dialog is shown, and once it is closed the group is refreshed and, a moment later,
 * opened. Leaving resets the wizard's screens first, so that the name typed earlier is gone.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet, View } from "react-native";
import { Api } from "@/cloud/Api";
import { type CreationStage, useCreation } from "@/device/creation/useCreation";
import { LOG } from "@/logger";
import type { RecordId } from "@/records/types";
import type { Navigation, RouteOf, Routes } from "@/shell/navigation/routes";
import { appStore } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";
import { space, useTheme } from "@/theme";
import { Button, NothingYet, P, useDialog, useOnceDrawn } from "@/ui";
import { AddProductPage } from "../AddProductPage";
import { memberTypesOf } from "./groupKinds";
import { newGroup } from "./newGroup";
import { ProductToSelect } from "./ProductToSelect";

/** How long to wait before the new group opens, because the cloud's announcement of it may still be on its way. */
const ANNOUNCEMENT_MS = 1000;

/**
 * Translation keys by stage. A stage that isn't listed shows no message.
 */
const texts: Partial<Record<CreationStage, string>> = {
  request: "CREATE_GROUP_SENDING",
  created: "CREATE_GROUP_SUCCESS",
  object_exists: "addProduct:OBJECT_HAS_SAME_NAME",
  failed: "CREATE_GROUP_ERROR",
};

/** Asks for the new group's members, creates the group and leads to it. */
export function GroupSelectProductsScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dialog = useDialog();
  const navigation = useNavigation<Navigation>();
  const { groupName: name = "", productType } = useRoute<RouteOf<"GroupSelectProducts">>().params;
  // These ids may include groups. ProductToSelect draws nothing for them, so they can't be ticked.
  const candidates = useAppSelector((state) => getObjectsByTypeName(state, memberTypesOf(productType)));
  // Ids in the order in which they were ticked, which is also the order in which newGroup receives
  // them.
  const [selection, setSelection] = useState<RecordId[]>([]);

  // Works from the latest ids rather than those of the last render, so quick presses add up. With
  // 4 and 7 chosen, toggling 4 leaves 7, and toggling 9 then gives 7 and 9.
  const toggle = (id: RecordId) =>
    setSelection((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  const leaveFor = (params?: Routes["Home"]) => {
    // The next group starts with an empty name.
    navigation.reset({ index: 0, routes: [{ name: "GroupHome" }] });
    // Without parameters, as after a cancel, this leads to Home without naming a screen in it.
    navigation.navigate("Home", params);
  };
  // A failed refresh is logged and doesn't stop the way to the group. The wait starts when the
  // refresh has ended, either way, so the group opens at the earliest one second after that.
  const openGroup = async (itemId: RecordId) => {
    await Api.refreshObjectAction(itemId, appStore()).catch((error) =>
      LOG.error("Group not refreshed", error),
    );
    // The focus is checked after the wait, not before, so that a user who has left in the meantime
    // isn't pulled over to the group.
    setTimeout(() => {
      if (!navigation.isFocused()) return;
      leaveFor({ screen: "Accueil", params: { screen: "ProductDetails", params: { itemId } } });
    }, ANNOUNCEMENT_MS);
  };
  // The group opens once the dialog's promise resolves. The footer offers the same step with a
  // button of its own while the stage is "created".
  const tellSuccess = async (id: RecordId) => {
    await dialog.tell({
      hideCloseButton: true,
      isStatic: true,
      title: t("CREATE_GROUP_SUCCESS", { name }),
      ok: t("GO_CREATED_GROUP"),
    });
    openGroup(id);
  };
  // Given as a function, so the members are worked out when the group is built and not when the
  // first of them is ticked.
  const { stage, id, create } = useCreation(() => {
    // Another phone may have deleted what was chosen.
    const members = selection.filter((member) => candidates.includes(member));
    // The list may be empty, as nothing here demands a member.
    return newGroup(name, members);
  }, tellSuccess);

  const validate = useOnceDrawn(create);

  // An id despite the failure means that the group itself exists, so the general message that
  // creation failed would mislead.
  const isWithoutMembers = stage === "failed" && id !== undefined;
  const text = isWithoutMembers ? "addProduct:GROUP_WITHOUT_MEMBERS" : texts[stage];
  return (
    <AddProductPage title={t("PRODUCTS_LIST").toUpperCase()} close>
      <FlatList
        data={candidates}
        extraData={selection}
        ListEmptyComponent={NothingYet}
        keyExtractor={String}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <ProductToSelect
            itemId={item}
            isSelected={selection.includes(item)}
            fill={theme.active_button_color}
            notify={toggle}
          />
        )}
      />
      <View style={styles.footer}>
        {text && <P centered>{t(text, { name })}</P>}
        {stage === "created" && id !== undefined && (
          <Button title={t("GO_CREATED_GROUP")} onPress={() => openGroup(id)} />
        )}
        {stage !== "request" && stage !== "created" && (
          <View style={styles.buttons}>
            <View style={styles.button}>
              <Button altStyle title={t("CANCEL").toUpperCase()} onPress={() => leaveFor()} />
            </View>
            <View style={styles.button}>
              <Button title={t("VALID").toUpperCase()} onPress={validate} />
            </View>
          </View>
        )}
      </View>
    </AddProductPage>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.xl, paddingTop: space.m },
  footer: { padding: space.xl, paddingTop: space.m, gap: space.m },
  buttons: { flexDirection: "row", gap: space.m },
  button: { flex: 1 },
});
