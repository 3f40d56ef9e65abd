import { useState } from "react";
import { pictograms } from "@/icons";
import { colors } from "@/theme";
import { LineWithIcon, MultiPurposeLine } from "@/ui";
import { Example, longTitle, useReports } from "../Example";

export function LineExamples() {
  const { report, view } = useReports("line-report");
  const [isOn, setOn] = useState(false);
  const line = { callback: report, bottomLineColor: "#DCDDE8" };
  return (
    <>
      <Example title="MultiPurposeLine">
        <MultiPurposeLine {...line} id="chevron" title="Chevron" icon="user" actionType="navigate" />
        <MultiPurposeLine {...line} id="row" title="Whole row" subTitle="Press anywhere" fullTouchable />
        <MultiPurposeLine
          {...line}
          id="switch"
          title="Switch"
          actionType="switch"
          value={isOn}
          callback={(id: string, value: boolean) => {
            report(id, value);
            setOn(value);
          }}
        />
        <MultiPurposeLine {...line} id="link" title="Link" actionType="browser" />
        <MultiPurposeLine {...line} id="box" title="Check box" actionType="select" value={isOn} />
        <MultiPurposeLine {...line} id="text" title="Text" value={5} displayText="5 min" />
        <MultiPurposeLine
          {...line}
          title="Subtitle on its own"
          subTitle={longTitle}
          subtitleAppart
          titleIconComponent={<pictograms.house size={16} />}
          active
        />
        <MultiPurposeLine {...line} title="Selected" selected enlarge={12} actionType="navigate" />
        <MultiPurposeLine
          {...line}
          title={longTitle}
          subTitle={longTitle}
          actionType="navigate"
          noBottomLine
        />
        {view}
      </Example>
      <Example title="LineWithIcon" dark>
        <LineWithIcon
          text="With a chevron"
          iconLeft="user"
          rightChevron
          iconColor={colors.white}
          callback={report}
        />
        <LineWithIcon text={longTitle} iconRight="trash" isAppIcon callback={report} params="trash" />
        <LineWithIcon text="Without a border" noBorder fullTouchable callback={report} params="row" />
      </Example>
    </>
  );
}
