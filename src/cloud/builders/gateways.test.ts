import { Api } from "../Api";
import { connectToCloud, DEMO } from "../testing/simulatedCloud";

const KEY = "4823420088B2";

test("a gateway is searched for in the cloud's whole list; if a part fails to load, the result is unknown", async () => {
  const cloud = await connectToCloud();
  try {
    await Api.login(DEMO.login, DEMO.password);
    expect(await Api.findGatewayWithKey(KEY)).toBe(false);
    const result = await Api.addGateway("Gateway Thermostat 1", KEY);
    expect(result).toMatchObject({ errCode: 200, id: await Api.findGatewayWithKey(KEY) });
    await cloud.next({ method: "GET", path: "my/gateways", status: 503 });
    expect(await Api.findGatewayWithKey("4823420011E5")).toBeUndefined();
  } finally {
    await cloud.close();
  }
});
