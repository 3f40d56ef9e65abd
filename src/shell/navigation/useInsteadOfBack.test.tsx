import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render } from "@testing-library/react-native";
import { Text } from "react-native";
import type { Navigation, Routes } from "./routes";
import { useInsteadOfBack } from "./useInsteadOfBack";
import { useStep } from "./useStep";

const Learning = createStackNavigator<Routes>();
const Wizard = createStackNavigator<Routes>();
const app = createNavigationContainerRef<Routes>();

const goOn = jest.fn();
let page: Navigation;

function Learnt() {
  page = useStep().navigation;
  useInsteadOfBack(true, goOn);
  return <Text>The gate knows its way</Text>;
}

const LearningPages = () => (
  <Learning.Navigator>
    <Learning.Screen name="MotorAutoLearnMain">{() => <Text>The run</Text>}</Learning.Screen>
    <Learning.Screen name="MotorAutoLearnComplete" component={Learnt} />
  </Learning.Navigator>
);

/** What a stack does once its page has been swiped away. */
const swipe = (stack: Navigation | undefined) => {
  const { key, routes, index } = stack?.getState() ?? page.getState();
  stack?.dispatch({ ...StackActions.pop(), source: routes[index]?.key, target: key });
};

test("a page's own action replaces going back, by button or by swipe, but the whole wizard can still close", async () => {
  const view = await render(
    <NavigationContainer ref={app}>
      <Wizard.Navigator>
        <Wizard.Screen name="AddMotorTest">{() => <Text>The test</Text>}</Wizard.Screen>
        <Wizard.Screen name="MotorAutoLearnStack" component={LearningPages} />
      </Wizard.Navigator>
    </NavigationContainer>,
  );
  await act(async () => app.navigate("MotorAutoLearnStack"));
  await act(async () => app.navigate("MotorAutoLearnStack", { screen: "MotorAutoLearnComplete" }));
  for (const goBack of [() => app.goBack(), () => swipe(page), () => swipe(page.getParent())]) {
    goOn.mockClear();
    await act(async () => goBack());
    expect(goOn).toHaveBeenCalledTimes(1);
    view.getByText("The gate knows its way");
  }
  await act(async () => page.getParent()?.dispatch(StackActions.popToTop()));
  expect(app.getCurrentRoute()?.name).toBe("AddMotorTest");
  expect(goOn).toHaveBeenCalledTimes(1);
});
