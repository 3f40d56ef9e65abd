import { type Palette, palettes } from "./";
import { getBgColor } from "./getBgColor";

test.each([
  [{ productId: "CAT_MOTOR", typeName: "VDoorBell" }, "primary_1_lighter"],
  [{ typeName: "VDoorBell" }, "additional_1_lighter"],
  [{ typeName: "KavelaLight" }, "#EEE"],
])("the tile of %j has the colour %s", (product, color) => {
  const theme = palettes[0] as Palette;
  expect(getBgColor({ theme, ...product })).toBe(theme[color as keyof Palette] ?? color);
});
