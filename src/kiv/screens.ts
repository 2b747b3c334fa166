export { ShopScreen } from "./book/ShopScreen";
export { KIV } from "./KIV";
