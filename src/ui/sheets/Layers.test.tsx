import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Layer } from "./Layers";
import { PagesBehindSheets } from "./PagesBehindSheets";

function Odd(): never {
  throw new Error("An odd record");
}

test("a sheet that can't be drawn leaves the page below it in sight", async () => {
  jest.spyOn(console, "error").mockImplementation();
  await render(
    <PagesBehindSheets>
      <Text>Page</Text>
      <Layer>
        <Odd />
      </Layer>
    </PagesBehindSheets>,
  );
  screen.getByText("Page");
});
