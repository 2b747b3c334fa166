import { useRoute } from "@react-navigation/native";
import type { RouteName, Routes } from "./routes";

/** What the screen at hand was opened with. */
export const useParams = <Name extends RouteName>() =>
  useRoute().params as NonNullable<Routes[Name]>;
