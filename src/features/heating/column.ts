/** On tablets a programme keeps a width that the eye takes in. */
export const column = { width: "100%", maxWidth: 592, alignSelf: "center" } as const;
