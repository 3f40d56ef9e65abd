import { StyleSheet, View } from "react-native";
import type { DetailsProps } from "@/device/contract";
import { DeleteObjectButton } from "@/device/page/DeleteObjectButton";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import { useObject } from "@/device/useObject";
import { space } from "@/theme";
import { TypeWeather } from "./TypeWeather";

/** The weather at a place, and a button that deletes the place. */
export function TypeWeatherSupportDetails({ itemId }: DetailsProps) {
  const { connected } = useObject(itemId);
  return (
    <>
      <WidgetWrapperInDetails connected={connected}>
        <TypeWeather itemId={itemId} />
      </WidgetWrapperInDetails>
      <View style={styles.foot}>
        <DeleteObjectButton />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  foot: { padding: space.xl },
});
