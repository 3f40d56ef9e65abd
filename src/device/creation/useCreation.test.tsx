import { useNavigation } from "@react-navigation/native";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { Api } from "@/cloud/Api";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import { getObjectByName } from "@/store/selectors";
import { eventually } from "../../../simulator/testing/eventually";
import { useCreation } from "./useCreation";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
  useNavigation: jest.fn(),
}));

test("if another phone deletes a new group, a half-made one can be created again; for a complete one, the wizard ends", async () => {
  const cloud = await connectToCloud();
  const endWizard = jest.fn();
  const getParent = () => ({ getState: () => ({ type: "stack" }), dispatch: endWizard });
  jest.mocked(useNavigation).mockReturnValue({ getParent });
  try {
    await Api.login(DEMO.login, DEMO.password);
    await Api.getObjects();
    const send = jest.fn(() => Api.createAGroup("Lamps"));
    const { result } = await renderHook(
      () =>
        useCreation(() => ({
          subject: "group Lamps",
          send,
          find: (state) => getObjectByName(state, "Lamps"),
          complete: (id) => Api.modifyAGroup(id, "[]"),
        })),
      {
        wrapper: ({ children }: PropsWithChildren) => <Provider store={cloud.store}>{children}</Provider>,
      },
    );
    const stored = () => getObjectByName(cloud.store.getState(), "Lamps");
    /** Presses the button twice in a row, which counts as one press. */
    const press = () =>
      act(async () => {
        const answers = await Promise.all([result.current.create(), result.current.create()]);
        await eventually(() => expect(stored()).toBeDefined());
        return answers;
      });
    const removeElsewhere = async () => {
      const { id } = await cloud.record("Lamps");
      await act(() => cloud.call("DELETE", `records/${id}`));
      await act(() => eventually(() => expect(stored()).toBeUndefined()));
    };

    await cloud.next({ method: "PUT", path: "my/objects/*", status: 503 });
    expect(await press()).toEqual(["failed", undefined]);
    expect(result.current).toMatchObject({ stage: "failed", id: (await cloud.record("Lamps")).id });
    await removeElsewhere();
    expect(result.current.id).toBeUndefined();
    expect(endWizard).not.toHaveBeenCalled();

    expect(await press()).toEqual(["created", undefined]);
    expect(send).toHaveBeenCalledTimes(2);
    await removeElsewhere();
    // The page shows "created" until it has closed.
    expect(result.current).toMatchObject({ stage: "created", id: expect.any(Number) });
    expect(endWizard).toHaveBeenCalledTimes(1);
  } finally {
    await cloud.close();
  }
});
