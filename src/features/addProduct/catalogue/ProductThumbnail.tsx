import { StyleSheet, View } from "react-native";
import { Illustration, type IllustrationName } from "@/icons";

/** How much a picture is enlarged, because it leaves much room around the product. */
const ENLARGEMENT = 1.25;

interface ProductThumbnailProps {
  name: IllustrationName;
  size: number;
}

/** The middle of a product's picture. */
export function ProductThumbnail({ name, size }: ProductThumbnailProps) {
  const side = size * ENLARGEMENT;
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={{ width: side, height: side }}>
        <Illustration name={name} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: "hidden", alignItems: "center", justifyContent: "center" },
});
