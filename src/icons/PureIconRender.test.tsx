import { render, screen } from "@testing-library/react-native";
import { PureIconRender } from "./PureIconRender";
import { SvgDrawing } from "./SvgDrawing";

test("the pictures of states lie over the icon in their order, and those of active states are coloured", () => {
  const statuses = ["light_on.svg", undefined, "light_off.svg", "light_on.svg"];
  const fills = () => screen.UNSAFE_getAllByType(SvgDrawing).map(({ props }) => props.fill);

  render(<PureIconRender img="light" fill="grey" greenOn="green" activeStatusesImages={statuses} />);
  expect(fills()).toEqual(["grey", "green", "grey", "green"]);
  expect(screen.getAllByLabelText("status_light_on.svg")).toHaveLength(2);

  screen.rerender(<PureIconRender img="light.png" fill="grey" activeStatusesImages={statuses} />);
  expect(fills()).toEqual(["grey", "grey", "grey"]);
});
