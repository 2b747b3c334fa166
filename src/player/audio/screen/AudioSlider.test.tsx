import { render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { createStore } from "redux";
import { Cover } from "@/platform/cover";
import { trackQueue } from "@/platform/trackQueue";
import { AudioSlider } from "./AudioSlider";

jest.mock("@/platform/trackQueue", () => ({ trackQueue: { place: jest.fn() } }));

const store = createStore(() => ({ kiv: { playing: true } }));
const page = (isInFront: boolean) => (
  <Provider store={store}>
    <Cover isInFront={isInFront}>
      <AudioSlider />
    </Cover>
  </Provider>
);

test("the player that comes back to the front knows at once how far its book has come", () => {
  jest.useFakeTimers();
  const place = jest.mocked(trackQueue.place);
  place.mockReturnValue({ position: 10, duration: 300 });
  const { rerender } = render(page(true));
  rerender(page(false));
  place.mockReturnValue({ position: 70, duration: 300 });
  rerender(page(true));
  screen.getByText("1:10");
});
