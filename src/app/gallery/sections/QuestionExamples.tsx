import { colors } from "@/theme";
import { Answers, H3 } from "@/ui";
import { Example, longTitle, useReports } from "../Example";

const delays = {
  answers: [
    { label: "15 seconds", value: 15 },
    { label: "30 seconds", value: 30, description: "Fits most gates" },
    { label: longTitle, value: 90 },
  ],
};

export function QuestionExamples() {
  const one = useReports("answer-report");
  const several = useReports("answers-report");
  return (
    <>
      <Example title="Answers: one choice, the second one by itself">
        <H3>When shall the gate close?</H3>
        <Answers datas={delays} autoSelect={2} onAnswerSelect={one.report} />
        {one.view}
      </Example>
      <Example title="Answers: several choices" dark>
        <H3>Who shall be told?</H3>
        <Answers
          datas={delays}
          multiple
          theme={{ textColor: colors.white }}
          onAnswerSelect={several.report}
        />
      </Example>
      {several.view}
    </>
  );
}
