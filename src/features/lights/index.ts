export { light, lightOfAnyType, twoChannelLight } from "./kind";
