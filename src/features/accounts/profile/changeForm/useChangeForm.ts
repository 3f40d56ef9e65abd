import { useTheme } from "@/theme";
import { type FormOptions, useForm } from "../../forms/useForm";

/** A form that may stand in a sheet. Its toasts come at the top, because at the bottom they would cover the sheet. */
export function useChangeForm<Values extends Partial<Record<keyof Values, string>>>(
  options: FormOptions<Values>,
) {
  const { theme } = useTheme();
  return useForm({ ...options, toast: { position: "top", backgroundColor: theme.critical_dark } });
}
