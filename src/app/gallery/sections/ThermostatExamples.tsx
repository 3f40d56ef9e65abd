import { RegulationCreation } from "@/features/regulation/pages";
import { Bedtime, DayListEditor, ModeRadioSelect, MonEcran } from "@/features/thermostat/pages";
import { Example, useReports } from "../Example";

/** What thermostats have ready and no page of theirs shows. */
export function ThermostatExamples() {
  const { report, view } = useReports("thermostat-report");
  return (
    <>
      <Example title="A day as a list of ranges">
        <DayListEditor dayLabel="Monday" dayIndex={0} />
      </Example>
      <Example title="Modes">
        <ModeRadioSelect callback={(mode) => report(mode)} />
        {view}
      </Example>
      <Example title="A sample day">
        <MonEcran />
      </Example>
      <Example title="A new regulation, for whoever is signed in">
        <RegulationCreation goBack={() => report("back")} show={(id) => report("show", id)} />
      </Example>
      <Example title="A range on a clock face">
        <Bedtime />
      </Example>
    </>
  );
}
