import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { type AnimationDocument, AnimationPlayer } from "@/animations";
import * as autoLearnScenes from "@/animations/autoLearnScenes";
import * as documents from "@/animations/documents";
import { countryFlagImages } from "@/icons/countryFlagImages";
import { drawerIcons } from "@/icons/drawerIcons";
import { Illustration, type IllustrationName } from "@/icons/illustrations";
import { illustrationDocuments } from "@/icons/illustrations/scenes";
import type { IconTable } from "@/icons/kit/iconTable";
import { PureIconRender } from "@/icons/PureIconRender";
import { pictograms } from "@/icons/pictograms";
import { SvgDrawing } from "@/icons/SvgDrawing";
import { appIcons } from "@/icons/sets/appIcons";
import { callIcons } from "@/icons/sets/callIcons";
import { climateModeIcons } from "@/icons/sets/climateModeIcons";
import { objectIcons } from "@/icons/sets/objectIcons";
import { objectStatusIcons } from "@/icons/sets/objectStatusIcons";

import { colors, fontSizes, type Palette, palettes, space, Text } from "@/theme";

const SIZES = [24, 48];

/** "sliding_gate_open" is a state of "sliding_gate", not of "gate". */
function deviceOf(status: string): string | undefined {
  return Object.keys(objectIcons).find((device) => status.slice(0, status.lastIndexOf("_")) === device);
}

// Animations alone have a frame rate, `fr`.
const scenes: readonly [string, AnimationDocument][] = Object.entries({
  ...documents,
  ...autoLearnScenes,
  "gate, left leaf": documents.gateLeafAnimations.left,
  "gate, right leaf": documents.gateLeafAnimations.right,
}).filter((entry): entry is [string, AnimationDocument] => "fr" in entry[1]);

function Sheet({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.sheet}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.cells}>{children}</View>
    </View>
  );
}

function Cell({ name, background, children }: { name: string; background?: string; children: ReactNode }) {
  return (
    <View style={styles.cell}>
      <View style={[styles.drawing, { backgroundColor: background }]}>{children}</View>
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

function Icons({ title, table, fill }: { title: string; table: IconTable; fill?: string }) {
  return (
    <Sheet title={title}>
      {Object.entries(table).map(([name, document]) => (
        <Cell key={name} name={name}>
          {SIZES.map((size) => (
            <SvgDrawing key={size} document={document} fill={fill} width={size} height={size} />
          ))}
        </Cell>
      ))}
    </Sheet>
  );
}

function PaletteSheets({ palette }: { palette: Palette }) {
  const fill = palette["card--color--icon"];
  const on = palette["widget--round--wrapper--color--border"];
  return (
    <>
      <Icons title="Interface" table={appIcons} fill={fill} />
      <Icons title="Calls and captures" table={callIcons} fill={fill} />
      <Icons title="Climate modes" table={climateModeIcons} fill={fill} />
      <Icons title="Devices" table={objectIcons} fill={fill} />
      <Sheet title="States, over their devices">
        {Object.keys(objectStatusIcons).map((status) => (
          <Cell key={status} name={status}>
            {SIZES.map((size) => (
              <PureIconRender
                key={size}
                img={deviceOf(status)}
                activeStatusesImages={[`${status}.svg`]}
                size={size}
                fill={fill}
                greenOn={on}
              />
            ))}
          </Cell>
        ))}
      </Sheet>
      <Sheet title="Pictograms">
        {Object.entries(pictograms).map(([name, Pictogram]) => (
          <Cell key={name} name={name}>
            {SIZES.map((size) => (
              <Pictogram key={size} size={size} color={fill} />
            ))}
          </Cell>
        ))}
      </Sheet>
    </>
  );
}

function Pictures({
  title,
  table,
}: {
  title: string;
  table: Record<string, ImageSourcePropType | undefined>;
}) {
  return (
    <Sheet title={title}>
      {Object.entries(table).map(([name, source]) => (
        <Cell key={name} name={name}>
          <Image source={source} />
        </Cell>
      ))}
    </Sheet>
  );
}

/** Every icon, picture and animation of the app, with its name. */
export function ContactSheets() {
  return (
    <>
      {palettes.map((palette) => (
        <PaletteSheets key={palette.key} palette={palette} />
      ))}
      <Sheet title="Animations">
        {scenes.map(([name, source]) => (
          <Cell key={name} name={name} background={colors.lavender}>
            <View style={styles.animation}>
              <AnimationPlayer source={source} />
            </View>
          </Cell>
        ))}
      </Sheet>
      <Sheet title="Illustrations">
        {Object.keys(illustrationDocuments).map((name) => (
          <Cell key={name} name={name}>
            <Illustration name={name as IllustrationName} width={268} height={200} />
          </Cell>
        ))}
      </Sheet>
      <Pictures title="Drawer" table={drawerIcons} />
      <Pictures title="Flags" table={countryFlagImages} />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { marginBottom: space.xl },
  title: { fontSize: fontSizes.name, fontWeight: "bold", marginBottom: space.s },
  cells: { flexDirection: "row", flexWrap: "wrap", gap: space.s },
  cell: { backgroundColor: colors.white, borderRadius: 8, padding: space.s, maxWidth: 290 },
  drawing: { flexDirection: "row", alignItems: "center", gap: space.m, minHeight: 48 },
  name: { fontSize: fontSizes.tiny, marginTop: space.xs },
  animation: { width: 134, height: 100 },
});
