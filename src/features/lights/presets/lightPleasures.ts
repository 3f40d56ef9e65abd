export interface LightPleasure {
  /** Sent to the light unchanged. */
  color: string;
  /** Key of its text. */
  label: string;
}

/** Colours for moods, in the order in which they are offered. */
export const lightPleasures: readonly LightPleasure[] = [
  { color: "#F9E330", label: "scenarios:LIGHT_PLEASURE_STIMULATE" },
  { color: "#19AEEB", label: "scenarios:LIGHT_PLEASURE_SPIRITUAL" },
  { color: "#20AF9A", label: "scenarios:LIGHT_PLEASURE_BALANCE" },
  { color: "#3F5AD6", label: "scenarios:LIGHT_PLEASURE_SLEEP" },
  { color: "#C11E54", label: "scenarios:LIGHT_PLEASURE_TENDER" },
  { color: "#FDA814", label: "scenarios:LIGHT_PLEASURE_AWAKENING" },
  { color: "#FF0000", label: "scenarios:LIGHT_PLEASURE_PASSION" },
  { color: "#94CEE1", label: "scenarios:LIGHT_PLEASURE_ANTI_STRESS" },
];
