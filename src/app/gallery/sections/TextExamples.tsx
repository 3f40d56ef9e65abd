import { fontSizes } from "@/theme";
import { H1, H1PopUp, H2, H3, HR, ItemListDescription, ItemListTitle, P, ViewPagerStep } from "@/ui";
import { HTMLText } from "@/ui/html/HTMLText";
import { Example, longTitle, useReports } from "../Example";

const markup = `<p>Hold the button of the <b>control board</b> until its lamp <i>blinks</i>, or <b><i>blinks twice</i></b>.</p>
<p>See <a href="https://kyvo.example/help?a=1&amp;b=2">the help pages</a>:</p><ul><li>power</li><li>distance</li><li>Bluetooth &amp; Wi-Fi</li></ul>
<script>document.title = "run"</script><a href="javascript:alert(1)">not a link</a>`;

function Texts() {
  return (
    <>
      <H1>The gate is open</H1>
      <H1PopUp>The gate is open</H1PopUp>
      <H2>The gate is open</H2>
      <H3>The gate is open</H3>
      <P>The gate is open since a quarter of an hour. Close it from here, or leave it to its timer.</P>
      <HR vMargin={24} />
      <ItemListTitle>Gate motor</ItemListTitle>
      <ItemListDescription>For gates with one or two leaves</ItemListDescription>
      <H2 centered>{longTitle}</H2>
    </>
  );
}

export function TextExamples() {
  const { report, view } = useReports("html-report");
  return (
    <>
      <Example title="Text styles">
        <Texts />
        <ViewPagerStep>Step 1 of 3</ViewPagerStep>
      </Example>
      <Example title="Text styles on a dark ground" dark>
        <Texts />
      </Example>
      <Example title="HTMLText">
        <HTMLText
          source={markup}
          styles={{ base: { fontSize: fontSizes.name, lineHeight: 24 } }}
          onPress={report}
        />
        {view}
      </Example>
    </>
  );
}
