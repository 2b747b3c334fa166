/** The window in points, as it was when the app loaded. */
export { default } from "@/data/Define";
