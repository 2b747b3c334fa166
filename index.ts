import "@/platform/column";
import { registerRootComponent } from "expo";
import { App } from "@/app/App";
import { backgroundMessageHandler } from "@/app/push/pushMessages";

backgroundMessageHandler();
registerRootComponent(App);
