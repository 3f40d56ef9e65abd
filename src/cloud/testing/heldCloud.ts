import { Api } from "../Api";
import { finish, holdTime, releaseTime } from "./faults";
import { connectToCloud, DEMO } from "./simulatedCloud";

/** A cloud whose user is signed in. Until it is closed, time passes only when the test lets it pass. */
export async function enterHeldCloud() {
  const cloud = await connectToCloud();
  holdTime();
  await finish(Api.login(DEMO.login, DEMO.password));
  return {
    ...cloud,
    close() {
      releaseTime();
      return cloud.close();
    },
  };
}
