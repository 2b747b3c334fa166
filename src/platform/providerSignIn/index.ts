import { AppleAuthenticationScope, signInAsync } from "expo-apple-authentication";
import {
  GoogleSignin,
  isErrorWithCode,
  statusCodes,
} from "@react-native-google-signin/google-signin";
import { Platform } from "react-native";
import {
  AccessToken,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Profile,
  Settings,
} from "react-native-fbsdk-next";
import { emailInToken } from "./identityToken";
import type { Provider, ProviderAnswer } from "./types";

const cancelled: ProviderAnswer = { kind: "cancelled" };

/** The learner signs in at the provider. Fails when that does; backing out is an answer. */
export const signInAtProvider = (
  provider: Provider,
  _service: string,
): Promise<ProviderAnswer> => ways[provider]();

/** All iPhones that the app runs on have it. */
export const offersApple = Platform.OS === "ios";

const ways = {
  Google: async () => {
    GoogleSignin.configure();
    try {
      await GoogleSignin.hasPlayServices();
      // Otherwise Google takes the account of the last sign-in, and doesn't ask.
      await GoogleSignin.signOut();
      const { data } = await GoogleSignin.signIn();
      return data ? signedIn(data.user.id, data.user.email) : cancelled;
    } catch (error) {
      if (!isErrorWithCode(error)) throw error;
      if (error.code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE) {
        return { kind: "noPlayServices" };
      }
      if (error.code === statusCodes.SIGN_IN_CANCELLED) return cancelled;
      throw error;
    }
  },

  Facebook: async () => {
    Settings.initializeSDK();
    // Otherwise Facebook takes the account of the last sign-in, and doesn't ask.
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(
      ["public_profile", "email"],
      "limited",
    );
    return isCancelled ? cancelled : signedIn(await facebookID());
  },

  Apple: async () => {
    try {
      const { user, identityToken } = await signInAsync({
        requestedScopes: [
          AppleAuthenticationScope.EMAIL,
          AppleAuthenticationScope.FULL_NAME,
        ],
      });
      if (!identityToken) throw new Error("Apple gave no identity token");
      return signedIn(user, emailInToken(identityToken));
    } catch (error) {
      if ((error as { code?: string }).code === "ERR_REQUEST_CANCELED") return cancelled;
      throw error;
    }
  },
} satisfies Record<Provider, () => Promise<ProviderAnswer>>;

const signedIn = (id: string, email?: string): ProviderAnswer => ({
  kind: "signedIn",
  id,
  email,
});

/** An iPhone gives an access token only to apps that may track the learner. */
async function facebookID(): Promise<string> {
  if (Platform.OS === "ios") {
    const profile = await Profile.getCurrentProfile();
    if (!profile?.userID) throw new Error("Facebook gave no profile");
    return profile.userID;
  }
  const token = await AccessToken.getCurrentAccessToken();
  if (!token) throw new Error("Facebook gave no access token");
  return askForID(token.accessToken);
}

const askForID = (accessToken: string) =>
  new Promise<string>((resolve, reject) => {
    const ask = new GraphRequest("/me", { accessToken }, (error, result) => {
      if (typeof result?.id === "string") resolve(result.id);
      else reject(new Error(`Facebook tells no id: ${String(error?.errorMessage)}`));
    });
    new GraphRequestManager().addRequest(ask).start();
  });
