import type { Phone } from "./client/members";

/** Device facts, filled in at the start and sent with sign-ins and support requests. */
const SystemInfoService = {
  deviceManufacturer: null as string | null,
  deviceModel: null as string | null,
  systemVersion: null as string | null,
};

export default SystemInfoService;

/** Which phone a request comes from. */
export const thisPhone = (): Phone => ({
  mobileType: `${SystemInfoService.deviceManufacturer} ${SystemInfoService.deviceModel}`,
  mobileVersion: SystemInfoService.systemVersion ?? "",
});
