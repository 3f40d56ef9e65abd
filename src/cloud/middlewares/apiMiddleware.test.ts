import { appRefresh, plainAction } from "@/store/actions";
import { getObjects } from "../loadHome";
import { createAppStore } from "../store";

jest.mock("../loadHome");

const load = jest.mocked(getObjects);

test("while somebody is signed in, the home is loaded again whenever the phone reports that it is online", () => {
  const store = createAppStore();
  store.dispatch(appRefresh());
  expect(load).not.toHaveBeenCalled();
  store.dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true, email: "a@home.test" }));
  const report = (isInternetReachable: boolean) =>
    store.dispatch(
      plainAction("UPDATE_CONNECTIVITY", {
        isConnected: true,
        isInternetReachable,
        type: "wifi",
        details: null,
      }),
    );
  report(true);
  report(true);
  expect(load).toHaveBeenCalledTimes(2);
  report(false);
  expect(load).toHaveBeenCalledTimes(2);
  expect(store.getState().network).toMatchObject({ type: "wifi", isInternetReachable: false });
});

test("a sign-out empties the lists first, and then removes the user", () => {
  const store = createAppStore();
  store.dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true, email: "a@home.test" }));
  const seen: boolean[] = [];
  store.subscribe(() => seen.push(store.getState().user.loggedIn));
  store.dispatch(plainAction("USER::LOGGED_OUT", { loggedIn: false, email: "" }));
  expect(seen).toEqual([true, false]);
});
