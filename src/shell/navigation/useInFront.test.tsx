import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render } from "@testing-library/react-native";
import { useEffect } from "react";
import { Text } from "react-native";
import type { Routes } from "./routes";
import { useInFront } from "./useInFront";
import { useStep } from "./useStep";

const Wizard = createStackNavigator<Routes>();
const App = createStackNavigator<Routes>();
const app = createNavigationContainerRef<Routes>();

let end = () => {};
const work = new Promise<void>((resolve) => {
  end = resolve;
});

function Naming() {
  const { navigation } = useStep();
  const inFront = useInFront();
  useEffect(() => {
    work.then(inFront).then(() => navigation.replace("MotorWifiSetUp"));
  }, [inFront, navigation]);
  return <Text>The gate gets its name</Text>;
}

const Installation = () => (
  <Wizard.Navigator>
    <Wizard.Screen name="MotorCompleteFirst" component={Naming} />
    <Wizard.Screen name="MotorWifiSetUp">{() => <Text>Its Wi-Fi</Text>}</Wizard.Screen>
  </Wizard.Navigator>
);

test("if a wizard's step ends while the user looks at an alert, the next step opens when the user is back", async () => {
  const view = await render(
    <NavigationContainer ref={app}>
      <App.Navigator>
        <App.Screen name="AddQVN_MOTOR" component={Installation} />
        <App.Screen name="MotorError">{() => <Text>An alert</Text>}</App.Screen>
      </App.Navigator>
    </NavigationContainer>,
  );
  await act(async () => app.navigate("MotorError"));
  await act(async () => end());
  view.getByText("An alert");
  expect(view.queryByText("Its Wi-Fi")).toBeNull();
  await act(async () => app.goBack());
  await view.findByText("Its Wi-Fi");
});
