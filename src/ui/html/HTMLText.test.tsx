import { fireEvent, render, screen } from "@testing-library/react-native";
import { Image, StyleSheet } from "react-native";
import { HTMLText } from "./HTMLText";
import { initHTMLText } from "./tagStyles";

beforeAll(() => initHTMLText({ b: { fontFamily: "Bold" } }));

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test("a text has the styles of the two tags around it, on top of the caller's base style", async () => {
  await render(
    <HTMLText
      source="<p>Press <b>twice &amp; hold</b>, <b>or <i>once</i></b></p>"
      styles={{ base: { fontSize: 18 } }}
    />,
  );
  expect(styleOf("twice & hold")).toMatchObject({ fontSize: 18, lineHeight: 32, fontFamily: "Bold" });
  expect(styleOf("once")).toMatchObject({ fontSize: 18, fontFamily: "SourceSansPro-BoldItalic" });
});

test("markup from outside runs no script and loads no picture", async () => {
  const onPress = jest.fn();
  await render(
    <HTMLText
      source={`<script>steal()</script><style>p{}</style><!-- note -->
        <img src="https://tracker.example/a.png" width="1" height="1">
        <img src="data:image/png;base64,AAAA" width="10" height="10">
        <a href="javascript:steal()">bad</a><a href="https://kyvo.example/?a=1&amp;b=2">good</a>
        <constructor>plain</constructor>`}
      onPress={onPress}
    />,
  );
  expect(screen.queryByText(/steal|note/)).toBeNull();
  expect(screen.UNSAFE_getAllByType(Image)).toHaveLength(1);
  await fireEvent.press(screen.getByRole("link"));
  expect(onPress.mock.calls).toEqual([["https://kyvo.example/?a=1&b=2"]]);
});
