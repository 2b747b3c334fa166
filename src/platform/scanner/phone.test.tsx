import { render, screen } from "@testing-library/react-native";
import { Scanner } from ".";

jest.mock("expo-camera", () => ({ CameraView: "CameraView" }));

test("at the end of the slider, an iPhone has enlarged the code about fivefold", () => {
  render(<Scanner zoom={1} hasLight={false} onCode={() => {}} />);
  // The camera itself enlarges up to 124 times.
  expect(124 ** screen.root.props.zoom).toBeCloseTo(5, 0);
});
