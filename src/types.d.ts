/** Files that the bundler hands over as assets: the import is the asset's id. */
declare module "*.db" {
  const asset: number;
  export default asset;
}
declare module "*.wasm" {
  const asset: number;
  export default asset;
}
declare module "*.png" {
  const asset: number;
  export default asset;
}
declare module "*.gif" {
  const asset: number;
  export default asset;
}
declare module "*.jpg" {
  const asset: number;
  export default asset;
}

interface NodeRequire {
  /** The bundler's: everything in a folder whose path matches. */
  context(
    folder: string,
    isDeep: boolean,
    path: RegExp,
  ): NodeRequire & { keys(): string[] };
}
