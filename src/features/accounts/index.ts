export { AuthStack } from "./signedOut/AuthStack";
export { FullAccountNotice } from "./signedOut/login/FullAccountNotice";
