/** @jest-environment jsdom */
import { openDialog } from "../web/openDialog";
import { backButton } from "./index.web";

const asked: string[] = [];
const answering = (name: string, answer: boolean) => () => {
  asked.push(name);
  return answer;
};

function pressBack() {
  asked.length = 0;
  document.body.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape", bubbles: true }));
  return [...asked];
}

test("a back press goes to the open dialog, else to the newest listener that handles it, else to the navigators", () => {
  backButton.attachNavigators(answering("navigators", true));
  backButton.subscribe(answering("older", false));
  const leave = backButton.subscribe(answering("screen", true));
  backButton.subscribe(answering("newest", false));
  expect(pressBack()).toEqual(["newest", "screen"]);

  leave();
  expect(pressBack()).toEqual(["newest", "older", "navigators"]);

  const dialog = Object.assign(document.createElement("dialog"), { showModal() {}, close() {} });
  const close = openDialog(dialog, answering("dialog", true));
  expect(pressBack()).toEqual(["dialog"]);
  close();
  expect(pressBack()).toEqual(["newest", "older", "navigators"]);
});
