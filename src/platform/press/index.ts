export { isMeant } from "./isMeant";
export { Pressable, type PressableProps } from "./Pressable";
