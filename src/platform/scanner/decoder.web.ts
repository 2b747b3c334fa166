import { BarcodeDetector, prepareZXingModule } from "barcode-detector/ponyfill";
import decoder from "zxing-wasm/reader/zxing_reader.wasm";

/**
 * The camera view would load its decoder from a public address, which fails offline, and some
 * browsers have one that reads nothing. This one comes with the app.
 */
const address = decoder as unknown as string;
prepareZXingModule({
  overrides: {
    locateFile: (file: string, folder: string) =>
      file.endsWith(".wasm") ? address : folder + file,
  },
});
Object.assign(globalThis, { BarcodeDetector });
