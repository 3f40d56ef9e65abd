import { memo, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { buildTestId } from "@/platform/testIds";
import { getStatusesIcons, iconNameOf, useIcon } from "./lookup";
import { SvgDrawing } from "./SvgDrawing";

interface PureIconRenderProps {
  /** Icon name, with or without its extension. */
  img?: string;
  size?: number;
  fill?: string;
  /** Colours the overlays of a device that is on. */
  greenOn?: string;
  /** Status images to lay over the icon, in drawing order. */
  activeStatusesImages?: ReadonlyArray<string | null | undefined>;
  appIcon?: boolean;
  imageIsStatus?: boolean;
  color?: string;
}

const noStatuses: readonly string[] = [];

function Layer({ document, fill, label }: { document: string; fill: string; label?: string }) {
  return (
    <View style={styles.layer} {...buildTestId(label)}>
      <SvgDrawing
        document={document}
        fill={fill}
        width="100%"
        height="100%"
        viewBox="0 0 48 48"
        preserveAspectRatio="xMinYMin slice"
      />
    </View>
  );
}

/** One icon by its file-like name, with the device's status overlays on top. */
export const PureIconRender = memo(function PureIconRender({
  img,
  size = 24,
  fill = "#000000",
  greenOn,
  activeStatusesImages = noStatuses,
}: PureIconRenderProps) {
  const overlays = useMemo(() => getStatusesIcons(activeStatusesImages), [activeStatusesImages]);
  const icon = useIcon(iconNameOf(img ?? ""));

  return (
    <View style={{ width: size, height: size }}>
      {img && !img.includes(".png") && <Layer document={icon} fill={fill} />}
      {activeStatusesImages.map(
        (image, position) =>
          image && (
            <Layer
              // biome-ignore lint/suspicious/noArrayIndexKey: a list may name one image twice
              key={`status-${image}-${position}`}
              document={overlays[image] as string}
              fill={greenOn && image.includes("_on") ? greenOn : fill}
              label={`status_${image}`}
            />
          ),
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { position: "absolute", left: 0, right: 0, width: "100%", height: "100%", alignItems: "center" },
});
