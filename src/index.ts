// First of all: it brings what fetches code later, which the texts need at once.
import "expo";
import "@/i18n";
import "@/app/startUp";
import { App } from "@/app/App";
import { initRootNotifications } from "@/features/alerts";
import { registerRootComponent } from "@/platform/rootComponent";

initRootNotifications();
registerRootComponent(App);
