import { goTo } from "@/kit/navigation";
import { memberID } from "@/data/member";

const checkIsLogin = async (): Promise<boolean> => memberID() !== null;

/** Runs an action that only members may take, and sends anyone else to the login. */
export async function checkLoginStatus<Result>(
  action?: () => Result | Promise<Result>,
): Promise<Result | undefined | false> {
  if (await checkIsLogin()) return action?.();
  goTo("MemberLogin", { isAppDBDownloaded: true });
  return false;
}

const loginStatus = { checkIsLogin, checkLoginStatus };

export const useCheckLoginStatus = () => loginStatus;
