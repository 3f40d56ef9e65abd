/*
 * Maps the name of a category's icon to its pictogram and draws that in a square box of the
 * requested size.
 */
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";

const drawings = {
  heater: pictograms.heater,
  notification: pictograms.notification,
  security: pictograms.security,
  car: pictograms.car,
};

/**
 * Derived from the table above, so a new drawing added there becomes a valid icon name here.
 */
type CategoryIconName = keyof typeof drawings;

interface CategoryIconRequest {
  icon: CategoryIconName;
  color: string;
  size?: number;
}

/** The drawing of a category, in a square box. */
export function getIcon({ icon, color, size = 24 }: CategoryIconRequest) {
  const Drawing = drawings[icon];
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Drawing color={color} size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: "center", alignItems: "stretch", justifyContent: "center" },
});
