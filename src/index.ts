import "@/i18n";
import "@/app/startUp";
import { registerRootComponent } from "expo";
import { App } from "@/app/App";
import { myRootNotifeeInit } from "@/features/alerts";

myRootNotifeeInit();
registerRootComponent(App);
