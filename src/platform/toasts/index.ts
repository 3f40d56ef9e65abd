export { showToast } from "./shownToasts";
