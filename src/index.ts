// Has to come first: it enables `import()`, by which `@/i18n` loads a language as soon as it is imported.
import "expo";
import "@/i18n";
import "@/app/startUp";
import { App } from "@/app/App";
import { initRootNotifications } from "@/features/alerts";
import { registerRootComponent } from "@/platform/rootComponent";

initRootNotifications();
registerRootComponent(App);
