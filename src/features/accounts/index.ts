export { AuthStack } from "./signedOut/AuthStack";
export { FullAccountNotice } from "./signedOut/login/FullAccountNotice";
export { textsOfRefusal } from "./signedOut/login/tellRefusal";
