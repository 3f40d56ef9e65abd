const START = "Gate_auto_named_";

/** What a gate is called until its user names it. */
export const automaticName = () => `${START}${Math.ceil(Math.random() * 10_000_000)}`;

export const isAutomaticName = (name: string) => name.startsWith(START);
