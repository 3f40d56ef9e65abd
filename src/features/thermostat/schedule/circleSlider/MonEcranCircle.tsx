import { DayPage } from "../dayEditor/DayPage";
import { Bedtime } from "./Bedtime";

/** A night on a clock face. */
export const MonEcranCircle = () => (
  <DayPage title="Tuesday">
    <Bedtime />
  </DayPage>
);
