import { type Palette, palettes } from "./";
import { getBgColor } from "./getBgColor";

test.each([
  [{ productId: "CAT_MOTOR", typeName: "VDoorBell" }, "primary_1_lighter"],
  [{ typeName: "VDoorBell" }, "additional_1_lighter"],
  [{ typeName: "KavelaLight" }, undefined],
])("the tile of %j", (product, colorKey) => {
  const theme = palettes[0] as Palette;
  expect(getBgColor({ theme, ...product })).toBe(colorKey ? theme[colorKey] : "#EEE");
});
