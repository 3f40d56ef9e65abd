import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, render } from "@testing-library/react-native";
import { type ComponentProps, useEffect, useState } from "react";
import { Text } from "react-native";
import "@/i18n";
import { ThemeContextProvider } from "@/theme";
import { FullScreenModalContainer } from "./FullScreenModalContainer";
import { GlobalModalContextProvider } from "./GlobalModalContext";
import { type Dialogs, useDialog } from "./useDialog";

type Page = ComponentProps<typeof NavigationContext.Provider>["value"];

const mockBack = new Set<() => boolean>();
jest.mock("@/platform/backButton", () => ({
  backButton: {
    subscribe(listener: () => boolean) {
      mockBack.add(listener);
      return () => mockBack.delete(listener);
    },
  },
}));

function makePage() {
  const listeners = new Set<() => void>();
  const page = { isInFront: true, listeners, navigation: {} as Page };
  page.navigation = {
    isFocused: () => page.isInFront,
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as Page;
  return page;
}

const owners: Record<string, Dialogs> = {};
function Owner({ name }: { name: string }) {
  const dialogs = useDialog();
  useEffect(() => {
    owners[name] = dialogs;
  }, [name, dialogs]);
  return null;
}

function Form() {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`filled in ${count}`}</Text>;
}

const wizardPage = makePage();
const app = (hasWizard = true) => (
  <ThemeContextProvider>
    <GlobalModalContextProvider overlay={<Owner name="service" />}>
      {hasWizard && (
        <NavigationContext.Provider value={wizardPage.navigation}>
          <Owner name="wizard" />
        </NavigationContext.Provider>
      )}
    </GlobalModalContextProvider>
  </ThemeContextProvider>
);

const showPage = (isInFront: boolean) =>
  act(async () => {
    wizardPage.isInFront = isInFront;
    for (const listener of wizardPage.listeners) listener();
  });
async function pressBack() {
  await act(async () => void [...mockBack].at(-1)?.());
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
}

test("dialogs are shown one after the other, each only while its own page is in front", async () => {
  const view = await render(app());
  const answers: string[] = [];
  const ask = (owner: string, title: string) =>
    act(async () => {
      owners[owner]
        ?.ask({ title, yes: `Yes, ${title}` })
        .then((answer) => answers.push(`${title} ${answer}`));
    });
  const press = async (label: string) => {
    const button = await view.findByText(label);
    await act(async () => void fireEvent.press(button));
    await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  };
  const expectShown = (title: string) =>
    expect(view.queryAllByText(/^(search|allow|connect|erase)$/).map(({ props }) => props.children)).toEqual([
      title,
    ]);

  await ask("wizard", "search");
  await ask("service", "allow");
  expectShown("search");
  // The wizard's own next question comes first, then the service's.
  await ask("wizard", "connect");
  expectShown("connect");
  await press("Yes, connect");
  expectShown("allow");

  await ask("wizard", "search");
  await pressBack();
  expectShown("search");

  // Somebody rings: the page is left, and comes back with its question.
  await showPage(false);
  await ask("service", "allow");
  expectShown("allow");
  await press("Yes, allow");
  expect(view.queryByText("search")).toBeNull();
  await showPage(true);
  expectShown("search");

  // What was done in a dialog is still there after the visit.
  await act(async () => void owners.wizard?.show(() => <Form />));
  await press("filled in 0");
  await showPage(false);
  expect(view.queryByText("filled in 1", { includeHiddenElements: false })).toBeNull();
  await showPage(true);
  view.getByText("filled in 1", { includeHiddenElements: false });

  await ask("service", "erase");
  await view.rerender(app(false));
  expectShown("erase");
  expect(answers).toEqual(["connect true", "allow false", "allow true"]);
});

test("the back button closes a full-screen card and tells the card, but only while the card is shown", async () => {
  const view = await render(app());
  const [goBack, onClosed] = [jest.fn(), jest.fn()];
  const card = () => <FullScreenModalContainer title="search" doBackHandler={goBack} />;
  await act(async () => void owners.wizard?.show(card).then(onClosed));
  await showPage(false);
  await pressBack();
  expect(goBack).not.toHaveBeenCalled();
  await showPage(true);
  await pressBack();
  expect([goBack.mock.calls.length, onClosed.mock.calls.length]).toEqual([1, 1]);
  expect(view.queryByText("search")).toBeNull();
});
