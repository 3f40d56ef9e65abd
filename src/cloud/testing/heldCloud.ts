import { Api } from "../Api";
import { holdTime, releaseTime } from "./faults";
import { connectToCloud, DEMO } from "./simulatedCloud";

/** A cloud whose user is signed in, with the time in the test's hands until it is closed. */
export async function enterHeldCloud() {
  const cloud = await connectToCloud();
  await Api.login(DEMO.login, DEMO.password);
  holdTime();
  return {
    ...cloud,
    close() {
      releaseTime();
      return cloud.close();
    },
  };
}
