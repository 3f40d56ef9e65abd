import { useTheme } from "@/theme";
import { type FormOptions, useForm } from "../../forms/useForm";

/** A form that may stand in a sheet, which would lie under a toast at the bottom of the screen. */
export function useChangeForm<Values extends Partial<Record<keyof Values, string>>>(
  options: FormOptions<Values>,
) {
  const { theme } = useTheme();
  return useForm({ ...options, toast: { position: "top", backgroundColor: theme.critical_dark } });
}
