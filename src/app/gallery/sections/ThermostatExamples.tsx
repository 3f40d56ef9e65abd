import { useNavigation } from "@react-navigation/native";
import { RegulationCreation } from "@/features/regulation/pages";
import { DayListEditor, ModeRadioSelect } from "@/features/thermostat/pages";
import type { Navigation } from "@/shell/navigation/routes";
import { Button } from "@/ui";
import { Example, useReports } from "../Example";

/** Components of thermostats and regulations that only this gallery shows. */
export function ThermostatExamples() {
  const navigation = useNavigation<Navigation>();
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
      <Example title="Pages">
        <Button title="A sample day" onPress={() => navigation.navigate("MonEcran")} />
        <Button title="A night on a clock face" onPress={() => navigation.navigate("MonEcranCircle")} />
      </Example>
      <Example title="A new regulation, for whoever is signed in">
        <RegulationCreation goBack={() => report("back")} show={(id) => report("show", id)} />
      </Example>
    </>
  );
}
