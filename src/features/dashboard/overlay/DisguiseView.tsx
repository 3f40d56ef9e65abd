import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { kavelaFamilyTypes } from "@/config/products";
import type { RecordId } from "@/records/types";
import { plainAction } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { space } from "@/theme";
import { IconButton } from "@/ui";
import { useMimic } from "./useMimic";

const families: [name: string, types: readonly string[]][] = Object.entries(kavelaFamilyTypes);

/** Chooses the type that a device is shown as. */
export function DisguiseView({ itemId, close }: { itemId: RecordId; close: () => void }) {
  const { t } = useTranslation("productTypes");
  const dispatch = useAppDispatch();
  const { getAvailableDisguises, getDisguiseType } = useMimic();
  const typeName = useAppSelector((state) => getObjectById(state, itemId)?.typeName) ?? "";
  const shownType = getDisguiseType(itemId) ?? typeName;

  const choose = (disguiseType = typeName) => {
    dispatch(plainAction("DEV_DISGUISE_ACTION", { id: itemId, disguiseType }));
    close();
  };
  return (
    <View style={styles.grid}>
      {[typeName, ...(getAvailableDisguises(typeName) ?? [])].map((type) => (
        <View key={type} style={styles.cell}>
          <IconButton
            icon={type}
            caption={t(families.find(([, types]) => types.includes(type))?.[0] ?? type)}
            isActive={type === shownType}
            action={type}
            callback={choose}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", paddingVertical: space.l, rowGap: space.l },
  cell: { width: `${100 / 3}%`, alignItems: "center" },
});
