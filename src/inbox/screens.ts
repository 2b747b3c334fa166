export { MyFavoriteScreen } from "./favorites/MyFavoriteScreen";
export { NotificationAd1Screen } from "./notices/NotificationAd1Screen";
export { NotificationAd2Screen } from "./notices/NotificationAd2Screen";
export { NotificationScreen } from "./notices/NotificationScreen";
export { SearchScreen } from "./search/SearchScreen";
