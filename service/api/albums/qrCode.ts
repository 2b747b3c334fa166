/*
 * Draws QR codes with the WebAssembly writer of zxing-wasm, which is read from the installed
 * package.
 */
import { readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { prepareZXingModule, writeBarcode } from "zxing-wasm/writer";

const library = dirname(require.resolve("zxing-wasm/writer"));

/** The text's code as an SVG picture. */
export async function qrCode(text: string): Promise<string> {
  const program = readFileSync(join(library, "../../writer/zxing_writer.wasm"));
  // A Buffer can be a view into a larger block of memory; the copy has a buffer with exactly the
  // program's bytes.
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(program).buffer } });
  return (await writeBarcode(text, { format: "QRCode", scale: 4 })).svg;
}
