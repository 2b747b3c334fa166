import { fireEvent, screen } from "@testing-library/react-native";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { openAddress } from "@/platform/addresses";
import { showPages } from "../../../test/showPages";
import { BannerHeader } from "./BannerHeader";

jest.mock("@/platform/addresses", () => ({ openAddress: jest.fn(async () => true) }));

test("a banner with an empty parameter leads where its address says", () => {
  const picture = { banner_img_url: "https://www.example.org/1.jpg", time_gap: 5 };
  const banner_url = "https://www.example.org/";
  const banners = [{ ...picture, destination: "ad_url", paramsData: "", banner_url }];
  showPages(createStore(rootReducer), { Home: () => <BannerHeader banners={banners} /> });

  fireEvent.press(screen.getByRole("button", { name: "強檔活動 1" }));
  expect(openAddress).toHaveBeenCalledWith(banner_url);
});
