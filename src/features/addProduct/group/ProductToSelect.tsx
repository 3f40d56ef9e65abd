/*
 * Draws a device with its icon, name and a checkbox. Whether it is ticked is up to the parent: a
 * press reports the id through notify, and the new state comes back as isSelected.
 */
import { StyleSheet, View } from "react-native";
import { objectIcons, PureIconRender, pictograms } from "@/icons";
import { Pressable } from "@/platform/press";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { colors, space, useTheme } from "@/theme";
import { ItemListTitle } from "@/ui";

interface ProductToSelectProps {
  itemId: RecordId;
  isSelected: boolean;
  /** Colour of the ticked box. */
  fill?: string;
  notify: (id: RecordId) => void;
}

/** A device that may join the group. Groups themselves can't, though they are listed with their members' type. */
export function ProductToSelect({ itemId, isSelected, fill, notify }: ProductToSelectProps) {
  const { theme } = useTheme();
  // Read from the store by id, so a new name shows up here, and a device that is deleted while the
  // list is open disappears from it.
  const record = useAppSelector((state) => getObjectById(state, itemId));
  if (!record || record.typeName === "composite") return null;

  const { name, typeName = "", img } = record;
  // The icon of the device's type goes first: a type "lamp" found in objectIcons gives "lamp.svg".
  // For other types the record's own img is used.
  const icon = objectIcons[typeName] ? `${typeName}.svg` : img;
  return (
    <View style={[styles.row, { borderBottomColor: theme.neutral_light }]}>
      <PureIconRender img={icon} size={50} fill={theme["card--color--icon"]} />
      <ItemListTitle style={styles.name}>{name}</ItemListTitle>
      <Pressable
        role="checkbox"
        aria-checked={isSelected}
        aria-label={name}
        hitSlop={12}
        onPress={() => notify(itemId)}
        style={styles.reach}
      >
        <View
          style={[
            styles.box,
            { borderColor: isSelected ? fill : theme.neutral_medium },
            isSelected && { backgroundColor: fill },
          ]}
        >
          {isSelected && <pictograms.check color={colors.white} size={18} />}
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The box is 24 wide; a padding of 10 makes the pressable area 44, and the hitSlop of 12 extends
 * it to 68. The rest of the row doesn't react to presses.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  name: { flex: 1 },
  reach: { padding: 10 },
  box: {
    width: 24,
    height: 24,
    borderRadius: 6,
    borderWidth: 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
