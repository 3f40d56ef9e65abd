/** @jest-environment jsdom */
import Share from "react-native-share";
import { setPhoneOS } from "../phoneOS";
import { shareFile } from ".";

jest.unmock(".");
jest.mock("react-native-share", () => ({ __esModule: true, default: { open: jest.fn() } }));
jest.mock("./download", () => ({ download: async () => new Blob(["film"]) }));

afterEach(() => setPhoneOS("android"));

test.each([
  ["Front door 8:15.mp4", "Front_door_8_15.mp4", "video/mp4"],
  ["snapshot", "snapshot.jpeg", "image/jpeg"],
])("an iPhone shares %j as the file %j", async (name, filename, type) => {
  setPhoneOS("ios");
  await shareFile({ address: "https://cloud.test/file", name, type, subject: "" }, () => true);
  expect(Share.open).toHaveBeenLastCalledWith(expect.objectContaining({ filename }));
});

test("a file that is loaded only after its page has closed isn't offered for sharing", async () => {
  jest.mocked(Share.open).mockClear();
  const file = { address: "https://cloud.test/file", name: "film.mp4", subject: "" };
  await shareFile(file, () => false);
  expect(Share.open).not.toHaveBeenCalled();
});
