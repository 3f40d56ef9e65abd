import { useKeepAwake } from "expo-keep-awake";

/** The screen neither dims nor locks while the component is mounted. */
export const useScreenAwake = () => useKeepAwake(undefined, { suppressDeactivateWarnings: true });
