import {
  type ComponentType,
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useState,
} from "react";
import { useColorScheme } from "react-native";
import { useDispatch } from "react-redux";
import { storage } from "@/platform/storage";
import { appRefresh } from "@/store/actions";
import { type Palette, palettes } from "./palettes";

const THEME_KEY = "THEME_ID";

interface ThemeChoice {
  themeID: string;
  setThemeID: (id: string) => void;
}

interface BaseColors {
  bgColor?: string;
  textColor?: string;
  headerBackgroundColor?: string;
  headerTextColor?: string;
  cardIconColor?: string;
}

const ThemeContext = createContext<ThemeChoice | null>(null);

function defaultThemeId(colorScheme: string | null | undefined): string {
  const [first, ...others] = palettes;
  if (first && !others.length) return first.key;
  return colorScheme === "dark" ? "DARK" : "LIGHT";
}

function otherThemeId(current: string | null): string {
  return current === "DARK" ? "LIGHT" : "DARK";
}

/** A stored id may name a palette that a later version dropped: the first palette serves then. */
function findPalette(id: string): Palette {
  return palettes.find((palette) => palette.key === id) ?? (palettes[0] as Palette);
}

const storeThemeId = (id: string) => storage.set(THEME_KEY, id);

function baseColorsOf(theme: Palette): BaseColors {
  return {
    bgColor: theme["color--bg"],
    textColor: theme.onBody,
    headerBackgroundColor: theme["card--color--headerbg"],
    headerTextColor: theme["card--color--text"],
    cardIconColor: theme["card--color--icon"],
  };
}

export function ThemeContextProvider({ children }: { children: ReactNode }) {
  const colorScheme = useColorScheme();
  const [themeID, setThemeID] = useState(() => defaultThemeId(colorScheme));

  useEffect(() => {
    setThemeID(defaultThemeId(colorScheme));
  }, [colorScheme]);

  useEffect(() => {
    storage
      .get(THEME_KEY)
      .then((stored) => {
        if (stored) setThemeID(stored);
      })
      .catch(() => undefined);
  }, []);

  const choice = useMemo(() => ({ themeID, setThemeID }), [themeID]);
  return <ThemeContext.Provider value={choice}>{children}</ThemeContext.Provider>;
}

function useThemeChoice(): ThemeChoice {
  const choice = useContext(ThemeContext);
  if (!choice) throw new Error("useTheme needs a ThemeContextProvider above it");
  return choice;
}

export function useTheme() {
  const { themeID, setThemeID } = useThemeChoice();
  const theme = findPalette(themeID);
  const baseColors = useMemo(() => baseColorsOf(theme), [theme]);

  const changeTheme = useCallback(() => {
    const id = palettes.length === 1 ? defaultThemeId(null) : otherThemeId(themeID);
    setThemeID(id);
    storeThemeId(id);
  }, [themeID, setThemeID]);

  return { themeID, theme, changeTheme, baseColors };
}

interface ThemeProps {
  themes: Palette[];
  theme: Palette;
  setTheme: (id: string) => void;
  setThemeForTest: () => Promise<void>;
  baseColors: Omit<BaseColors, "cardIconColor">;
}

/** The theme for class components. */
export function withTheme<P extends object>(Component: ComponentType<P & ThemeProps>) {
  return function Themed(props: P) {
    const { themeID, setThemeID } = useThemeChoice();
    const dispatch = useDispatch();
    const theme = findPalette(themeID);
    const { cardIconColor: _, ...baseColors } = baseColorsOf(theme);

    const setTheme = (id: string) => {
      storeThemeId(id);
      setThemeID(id);
    };
    const setThemeForTest = async () => {
      setTheme(otherThemeId(await storage.get(THEME_KEY)));
      dispatch(appRefresh());
    };

    return (
      <Component
        {...props}
        themes={palettes}
        theme={theme}
        setTheme={setTheme}
        setThemeForTest={setThemeForTest}
        baseColors={{ ...baseColors, headerBackgroundColor: baseColors.headerBackgroundColor ?? "pink" }}
      />
    );
  };
}
