import { act, renderHook } from "@testing-library/react-native";
import { usePages } from "./usePages";

const mockListeners = new Set<() => boolean>();
jest.mock("@/platform/backButton", () => ({
  backButton: {
    subscribe(listener: () => boolean) {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));

test("the phone's back button goes back one page, and on the first page leaves the step", async () => {
  const { result } = await renderHook(() => usePages(3, { goOn: jest.fn(), leave: jest.fn() }));
  const { pager, pagerProps } = result.current;
  const setPage = jest.fn((page: number) => pagerProps.onPageSelected(page));
  pager.current = { setPage, setPageWithoutAnimation: setPage };
  const press = () => [...mockListeners].some((listener) => listener());
  await act(async () => pagerProps.onPageSelected(2));
  const answers: boolean[] = [];
  for (let presses = 0; presses < 3; presses += 1) await act(async () => void answers.push(press()));
  expect(setPage.mock.calls).toEqual([[1], [0]]);
  expect(answers).toEqual([true, true, false]);
});
