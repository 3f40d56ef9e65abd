/** A view that a played phone or a test has drawn. */
interface View {
  name?: string;
  type?: string;
  props: Record<string, unknown>;
  children: (View | string)[] | null;
}

const nameOf = (view: View | string): string =>
  typeof view === "string"
    ? view
    : String(
        view.props.accessibilityLabel ?? view.props.text ?? view.children?.map(nameOf).join(" ") ?? "",
      ).trim();

/**
 * Lists what an iPhone's screen reader can't say or reach. React Native has it read an `accessible` view in one go, and
 * nothing in it. A picture's name counts only there, and a swipe changes only the value of what is "adjustable".
 */
export function unheard(view: View | string, around = ""): string[] {
  if (typeof view === "string" || /Text$/.test(view.name ?? view.type ?? "")) return [];
  const { accessible, accessibilityElementsHidden, "aria-hidden": isHidden, display, role } = view.props;
  if (accessibilityElementsHidden || isHidden || display === "none") return [];
  const name = nameOf(view);
  const faults = {
    [`"${name}" can't be reached in "${around}"`]: accessible && around,
    "Something has no name": accessible && !name,
    [`The picture "${name}" isn't named`]: role === "img" && !accessible,
    [`No swipe changes "${name}"`]: role === "slider" || role === "spinbutton",
  };
  const found = Object.keys(faults).filter((fault) => faults[fault]);
  return [...found, ...(view.children ?? []).flatMap((child) => unheard(child, accessible ? name : around))];
}
