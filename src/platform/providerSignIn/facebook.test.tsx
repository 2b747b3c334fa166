import { Platform } from "react-native";
import { AccessToken, Profile } from "react-native-fbsdk-next";
import { signInAtProvider } from ".";

jest.mock("react-native-fbsdk-next", () => ({
  Settings: { initializeSDK() {} },
  LoginManager: { logOut() {}, logInWithPermissions: async () => ({}) },
  AccessToken: { getCurrentAccessToken: jest.fn() },
  Profile: { getCurrentProfile: jest.fn() },
  GraphRequest: class {
    constructor(_path: string, config: { accessToken: string }, tell: Tell) {
      tell(null, { id: `owner of ${config.accessToken}` });
    }
  },
  GraphRequestManager: class {
    addRequest = () => ({ start() {} });
  },
}));
type Tell = (error: null, answer: { id: string }) => void;

test.each([
  ["ios", null, { userID: "7" }, "7"],
  // Right after a sign-in, Android has no profile yet.
  ["android", { accessToken: "token" }, null, "owner of token"],
] as const)(
  "Facebook tells who has signed in on %s",
  async (system, token, profile, id) => {
    jest.replaceProperty(Platform, "OS", system);
    jest.mocked(AccessToken.getCurrentAccessToken).mockResolvedValue(token as never);
    jest.mocked(Profile.getCurrentProfile).mockResolvedValue(profile as never);
    expect(await signInAtProvider("Facebook", "")).toEqual({ kind: "signedIn", id });
  },
);
