import { act, render, screen } from "@testing-library/react-native";
import { i18n } from "@/i18n";
import { ThemeContextProvider } from "@/theme";
import { CallLine } from "./CallLine";

test("a call that is still shown on the next day was yesterday's", async () => {
  const noon = new Date(2030, 2, 4, 12).getTime();
  jest.useFakeTimers({ now: noon });
  await render(<CallLine s="accepted" t={noon} name={false} />, { wrapper: ThemeContextProvider });
  screen.getByText(/^today at/);
  jest.setSystemTime(noon + 24 * 60 * 60_000);
  // So does the app when a new day begins.
  await act(() => i18n.changeLanguage(i18n.language));
  screen.getByText(/^yesterday at/);
  jest.useRealTimers();
});
