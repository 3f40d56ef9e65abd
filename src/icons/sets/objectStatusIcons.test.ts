import { iconSets } from "@/config/iconSets";
import { objectStatusIcons } from "./objectStatusIcons";

test("each picture that a status may name is drawn, unless the server has it", () => {
  const pictures = new Set(Object.values(iconSets).flatMap((set) => Object.values(set)));
  const own = [...pictures].filter((picture) => !picture.startsWith("getfile?"));
  expect(own).not.toEqual([]);
  expect(own.filter((picture) => !objectStatusIcons[picture.split(".", 1)[0] ?? ""])).toEqual([]);
});
