import { pictograms } from "@/icons";
import { colors } from "@/theme";
import { AccessButton, Button, ButtonWithStyle } from "@/ui";
import { Example, longTitle, useReports } from "../Example";

function AccessButtons({ color }: { color?: string }) {
  return (
    <>
      <AccessButton title="Sign in" specialColor={color} />
      <AccessButton
        title="With an icon"
        specialColor={color}
        icon={<pictograms.user size={16} color={color} />}
      />
      <AccessButton title="Centred" specialColor={color} isCentered />
      <AccessButton title="Disabled" specialColor={color} disabled />
      <AccessButton title={longTitle} specialColor={color} />
    </>
  );
}

export function ButtonExamples() {
  const { report, view } = useReports("button-report");
  return (
    <>
      <Example title="Button">
        <Button title="Save" id="save" onPress={report} />
        <Button title="Round ends" roundFull onPress={report} />
        <Button title="Disabled" disabled onPress={report} />
        <Button title="Outlined" altStyle onPress={report} />
        <Button title="Without border" altStyle noBorder onPress={report} />
        <Button title="With an icon" icon={<pictograms.check size={20} />} onPress={report} />
        <Button
          title="Delete"
          bgColor="#EF3E36"
          titleColor={colors.white}
          underlayColor="#BD180F"
          onPress={report}
        />
        <Button title={longTitle} onPress={report} />
        <Button title="Just as wide" justWidth onPress={report} />
        {view}
      </Example>
      <Example title="Button on a dark ground" dark>
        <Button title="Save" />
        <Button title="Outlined" altStyle titleColor={colors.white} underlayColor={colors.gleam} />
      </Example>
      <Example title="AccessButton">
        <AccessButtons />
      </Example>
      <Example title="AccessButton on a dark ground" dark>
        <AccessButtons color={colors.white} />
      </Example>
      <Example title="ButtonWithStyle">
        <ButtonWithStyle title="Add a range" buttonStyle={{ backgroundColor: "#F3F3F7" }} />
      </Example>
    </>
  );
}
