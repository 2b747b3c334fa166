import { openAddress } from "@/platform/addresses";
import * as device from "@/platform/device";
import { storeReview } from "@/platform/storeReview";
import { showToast } from "@/widgets/Toast";
import { isVersionLarger } from "./isVersionLarger";
import { recommend } from "./recommend";

jest.mock("@/platform/log");
jest.mock("@/platform/addresses", () => ({ openAddress: jest.fn(async () => true) }));
jest.mock("@/platform/device", () => ({ deviceFacts: jest.fn() }));
jest.mock("@/widgets/Toast", () => ({ showToast: jest.fn() }));
jest.mock("@/platform/storeReview", () => ({
  storeReview: { hasStore: true, isAvailable: async () => true, request: jest.fn() },
}));

const install = (appVersion: string) =>
  jest
    .mocked(device.deviceFacts)
    .mockReturnValue({ appVersion, model: "", systemVersion: "" });

test("the app asks for a rating once in each version, and then shows its store", async () => {
  const steps = async () => {
    await recommend();
    const asked = jest.mocked(storeReview.request).mock.calls.length;
    return [asked, jest.mocked(openAddress).mock.calls.length];
  };
  install("1.9.0");
  jest.mocked(storeReview.request).mockRejectedValueOnce(new Error("closed"));
  expect(await steps()).toEqual([1, 0]);
  expect(await steps()).toEqual([2, 0]);
  expect(await steps()).toEqual([2, 1]);
  install("1.10.0");
  expect(await steps()).toEqual([3, 1]);

  jest.mocked(openAddress).mockResolvedValueOnce(false);
  await recommend();
  expect(showToast).toHaveBeenLastCalledWith("Link Not Supported");
});

test.each([
  ["2.10.0", "2.9.9", true],
  ["1.0.0", "1.0.0", false],
  ["1.0.0", "", null],
  ["1.0.0", "beta", null],
])("%s is newer than %s: %s", (a, b, expected) => {
  expect(isVersionLarger(a, b)).toBe(expected);
});
