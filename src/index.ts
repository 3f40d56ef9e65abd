import "@/i18n";
import "@/app/startUp";
import { App } from "@/app/App";
import { initRootNotifications } from "@/features/alerts";
import { registerRootComponent } from "@/platform/rootComponent";

initRootNotifications();
registerRootComponent(App);
