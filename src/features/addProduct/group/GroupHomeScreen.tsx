/*
 * Takes the name of a new group as the first step of creating one. The name lives in local state
 * until the user goes on; it is then checked against the names in the store and passed to
 * GroupSelectType as a route parameter. Nothing is created here.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { showToast } from "@/platform/toasts";
import type { Navigation, RouteOf } from "@/shell/navigation/routes";
import { appState } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByNames } from "@/store/selectors";
import { colors, space, useTheme } from "@/theme";
import { FormInput, useOnceDrawn } from "@/ui";
import { AddProductPage } from "../AddProductPage";
import { ButtonInList } from "./ButtonInList";
import { checkGroupName } from "./checkGroupName";

/** Asks for the new group's name. */
export function GroupHomeScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteOf<"GroupHome">>();
  // Serves just the page's title. If the route has no id, or no object with that id is found, the
  // title is the general one for a new group.
  const groupName = useAppSelector((state) => getObjectById(state, params?.id)?.name);
  const [name, setName] = useState("");

  // Shared by the keyboard's submit key and the button, so both ways on pass the same check.
  const goOn = useOnceDrawn(() => {
    // The names are read at the moment of the press, so an object added while the user was typing
    // counts too.
    const fault = checkGroupName(name, getObjectsByNames(appState()), t);
    if (fault) showToast(fault, { position: "center" });
    else navigation.navigate("GroupSelectType", { groupName: name });
  });

  return (
    <AddProductPage title={groupName ?? t("NEW_GROUP")}>
      <View style={styles.form}>
        <FormInput
          value={name}
          onChangeText={setName}
          placeholder={t("NEW_GROUP_NAME")}
          color={theme.onBody}
          bgColor={colors.white}
          autoCapitalize="sentences"
          returnKeyType="next"
          onSubmitEditing={goOn}
        />
        <ButtonInList title={t("GROUP_ADD_PRODUCT", { count: 0 })} callback={goOn} />
      </View>
    </AddProductPage>
  );
}

const styles = StyleSheet.create({
  form: { padding: space.xl, paddingTop: space.xxl },
});
