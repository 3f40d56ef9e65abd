import { i18n } from "@/i18n";
import { showToast } from "@/platform/toasts";

type FieldRule = "noSpace";

interface FieldRuleResult {
  /** The text to keep. */
  val: string;
  /** Translation key, present when the rule refused something. */
  msg?: string;
}

export function restrictField(text: string, rule: FieldRule | (string & {})): FieldRuleResult {
  if (rule === "noSpace" && text.endsWith(" ")) {
    return { val: text.slice(0, -1), msg: "FIELD_NO_WHITESPACE" };
  }
  return { val: text };
}

let isToastShown = false;

/** One refusal is told at a time, whichever field it comes from. */
function tellOnce(key: string) {
  if (isToastShown) return;
  isToastShown = true;
  showToast(i18n.t(key), {
    position: "top",
    duration: 1000,
    onHidden: () => {
      isToastShown = false;
    },
  });
}

/** Makes a text field's change handler, which applies a rule, and tells the user when it refuses a character. */
export function onChangeWithRulesExternal(name: string, rule: FieldRule) {
  return <Values extends object>(values: Values, setFieldValue: (name: string, value: string) => unknown) =>
    (text: string) => {
      const { val, msg } = restrictField(text, rule);
      if (Object.hasOwn(values, name)) setFieldValue(name, val.trim());
      if (msg) tellOnce(msg);
    };
}

/** Returns the truthy ones among the named props, to pass them on. */
export function buildRest<Props extends object, Name extends keyof Props>(
  props: Props,
  names: readonly Name[],
): Partial<Pick<Props, Name>> {
  const rest: Partial<Pick<Props, Name>> = {};
  for (const name of names) {
    if (props[name]) rest[name] = props[name];
  }
  return rest;
}
