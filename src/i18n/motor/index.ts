export { motorErrorMessageKey } from "./motorErrorMessageKey";
