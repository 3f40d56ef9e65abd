import { useCallback, useState } from "react";
import { useBleWizard } from "./BleWizardContext";

type Task = () => Promise<unknown>;

/** Runs tasks that need the board. After a task has failed, `isSilent` is true, and `retry` runs it again. */
export function useBoardTask() {
  const { connectDevice } = useBleWizard();
  const [failed, setFailed] = useState<Task>();

  const run = useCallback(
    async (task: Task): Promise<boolean> => {
      setFailed(undefined);
      try {
        if (!(await connectDevice(undefined, true))) throw new Error("The board is out of reach");
        await task();
        return true;
      } catch {
        setFailed(() => task);
        return false;
      }
    },
    [connectDevice],
  );

  return { run, isSilent: failed !== undefined, retry: () => failed && run(failed) };
}
