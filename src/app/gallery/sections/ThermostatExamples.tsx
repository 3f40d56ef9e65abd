import { useState } from "react";
import { RegulationCreation } from "@/features/regulation/pages";
import {
  Bedtime,
  createDay,
  insertRange,
  ModeRadioSelect,
  MonEcran,
  ScheduleDayRange,
  ScheduleDayView,
} from "@/features/thermostat/pages";
import { Example, useReports } from "../Example";

/** What thermostats have ready and no page of theirs shows. */
export function ThermostatExamples() {
  const { report, view } = useReports("thermostat-report");
  const [day, setDay] = useState(() => createDay());
  const [edited, setEdited] = useState(1);
  const range = day[edited];
  return (
    <>
      <Example title="A day as a list of ranges">
        <ScheduleDayView day={day} dayLabel="Monday" dayIndex={0} editRange={setEdited} />
      </Example>
      {range && (
        <Example title="The hours of one range">
          <ScheduleDayRange
            key={`${edited} ${range.start}`}
            range={range}
            updateRange={(updated) => setDay(insertRange(day, updated))}
          />
        </Example>
      )}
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
