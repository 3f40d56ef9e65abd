import { act, renderHook } from "@testing-library/react-native";
import { Api } from "@/cloud/Api";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import { useGroupCreation } from "./useGroupCreation";

test("a group whose creation was never answered is filled all the same, not refused as a stranger", async () => {
  const cloud = await connectToCloud();
  try {
    await Api.login(DEMO.login, DEMO.password);
    await Api.getObjects();
    jest.spyOn(Api, "createAGroup").mockImplementationOnce(async (name) => {
      await Api.createAGroup(name);
      return { errCode: -1 };
    });
    const { result } = await renderHook(() => useGroupCreation("Evening lights"));
    const { id: lamp } = await cloud.record("Floor lamp");
    await act(async () => {
      expect(await result.current.submit([lamp])).toBe((await cloud.record("Evening lights")).id);
    });
    // Another phone deletes it before the user tries once more.
    const { id } = await cloud.record("Evening lights");
    await cloud.call("DELETE", `records/${id}`);
    await act(async () => {
      expect(await result.current.submit([lamp])).toBe((await cloud.record("Evening lights")).id);
    });
  } finally {
    await cloud.close();
  }
});
