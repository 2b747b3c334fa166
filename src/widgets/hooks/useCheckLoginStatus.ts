import { goTo } from "@/kit/navigation";
import { getUID } from "@/data/storageHelper";

/** Whether a member is signed in. A guest's user id is empty or missing. */
const checkIsLogin = async (): Promise<boolean> => Boolean(await getUID());

/** Runs an action that only members may take, and sends anyone else to the login. */
async function checkLoginStatus<Result>(
  action?: () => Result | Promise<Result>,
): Promise<Result | undefined | false> {
  if (await checkIsLogin()) return action?.();
  goTo("MemberLogin", { isAppDBDownloaded: true });
  return false;
}

const loginStatus = { checkIsLogin, checkLoginStatus };

export const useCheckLoginStatus = () => loginStatus;
