const { existsSync } = require("node:fs");
const { join, parse } = require("node:path");
const { unstable_transformerPath } = require("expo/metro-config");
const expo = require(unstable_transformerPath);

const address = /(uri:\s*"[^"]+)([.][a-z]+")/;

/**
 * Phones choose the size of a picture that suits their screen. In the browser, an imported picture
 * is the address of its smallest size. This turns it into the address of the size that suits the
 * screen, as the app loads.
 */
async function transform(config, projectRoot, filename, data, options) {
  const result = await expo.transform(config, projectRoot, filename, data, options);
  if (options.type !== "asset" || options.platform !== "web") return result;

  const { dir, name, ext } = parse(join(projectRoot, filename));
  const hasSizes = ["@2x", "@3x"].every((size) =>
    existsSync(join(dir, name + size + ext)),
  );
  if (!hasSizes) return result;

  const size = '["","@2x"][Math.ceil(devicePixelRatio)-1]??"@3x"';
  for (const { data } of result.output) {
    data.code = data.code.replace(address, `$1"+(${size})+"$2`);
  }
  return result;
}

module.exports = { ...expo, transform };
