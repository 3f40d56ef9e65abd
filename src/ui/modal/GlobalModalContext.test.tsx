import { act, renderHook, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { GlobalModalContextProvider, useGlobalModal } from "./GlobalModalContext";

test("cancelling a dialog tells its caller once, and hides the dialog unless its backdrop is static", async () => {
  const onCancel = jest.fn();
  const { result } = await renderHook(useGlobalModal, { wrapper: GlobalModalContextProvider });
  const use = (call: (modal: typeof result.current) => void) => act(async () => call(result.current));
  const open = async (isStatic: boolean) => {
    await use(({ setContent }) => setContent(<Text>Sure?</Text>, undefined, onCancel, isStatic));
    await use(({ open }) => open());
  };

  await open(true);
  await use(({ cancel }) => cancel());
  expect([onCancel.mock.calls.length, screen.queryByText("Sure?") !== null]).toEqual([1, true]);

  await open(false);
  await use(({ close }) => close());
  expect([onCancel.mock.calls.length, screen.queryByText("Sure?")]).toEqual([1, null]);
  await use(({ cancel }) => cancel());
  await use(({ cancel }) => cancel());
  expect(onCancel).toHaveBeenCalledTimes(2);
});
