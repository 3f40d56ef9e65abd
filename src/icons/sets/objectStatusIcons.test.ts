/*
 * Guards against a status whose picture has no drawing, looking each one up by the part before its
 * first dot, as getStatusesIcons does.
 */
import { iconSets } from "@/config/iconSets";
import { objectStatusIcons } from "./objectStatusIcons";

test("the app draws each picture that a status may name, except for those on the server", () => {
  const pictures = new Set(Object.values(iconSets).flatMap((set) => Object.values(set)));
  const own = [...pictures].filter((picture) => !picture.startsWith("getfile?"));
  // Without this, an empty list would let the next check pass.
  expect(own).not.toEqual([]);
  expect(own.filter((picture) => !objectStatusIcons[picture.split(".", 1)[0] ?? ""])).toEqual([]);
});
