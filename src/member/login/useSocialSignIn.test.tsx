import { act, renderHook } from "@testing-library/react-native";
import { registerMember, signInSocial } from "@/data/client/members";
import { signInAtProvider } from "@/platform/providerSignIn";
import { useSocialSignIn } from "./useSocialSignIn";

jest.mock("@/data/client/members");
jest.mock("@/platform/providerSignIn");
jest.mock("@/kit/navigation", () => ({ goTo: jest.fn() }));
jest.mock("@/platform/network", () => ({
  currentNetwork: async () => ({ isReachable: true }),
}));
const mockPage = { isFocused: () => true };
jest.mock("@react-navigation/native", () => ({ useNavigation: () => mockPage }));

test.each([
  ["signs in who waited for it", true],
  ["leaves alone who went on elsewhere", false],
])("a first sign-in through Apple %s", async (_, stays) => {
  const member = { UID: "42", token: "token" };
  jest.mocked(signInAtProvider).mockResolvedValue({ kind: "signedIn", id: "apple-1" });
  jest.mocked(signInSocial).mockResolvedValue({ status: 201, results: null });
  jest.mocked(registerMember).mockImplementation(async () => {
    mockPage.isFocused = () => stays;
    return { status: 200, results: member };
  });
  const loginSuccess = jest.fn();
  const { result } = renderHook(() =>
    useSocialSignIn({
      submit: (ask, goOn) => void ask().then(goOn),
      loginSuccess,
      networkErrorMessage: () => {},
    }),
  );

  await act(async () => result.current("Apple"));
  expect(registerMember).toHaveBeenCalled();
  expect(loginSuccess).toHaveBeenCalledTimes(stays ? 1 : 0);
});
