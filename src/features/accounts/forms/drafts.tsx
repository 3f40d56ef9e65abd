import { createContext, type ReactNode, useContext, useState } from "react";

/** What was typed into each form, by the form's name. */
type Drafts = Map<string, object>;

const DraftsContext = createContext<Drafts>(new Map());

/** Remembers what was typed into the forms inside it, in case the user leaves a form's page and comes back. */
export function DraftsProvider({ children }: { children: ReactNode }) {
  const [drafts] = useState<Drafts>(() => new Map());
  return <DraftsContext.Provider value={drafts}>{children}</DraftsContext.Provider>;
}

export const useDrafts = () => useContext(DraftsContext);
