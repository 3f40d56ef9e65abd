import "@/i18n";
import "@/app/startUp";
import { App } from "@/app/App";
import { myRootNotifeeInit } from "@/features/alerts";
import { registerRootComponent } from "@/platform/rootComponent";

myRootNotifeeInit();
registerRootComponent(App);
