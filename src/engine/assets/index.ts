export type { AssetKind, AssetKinds, Assets } from './Assets';
export type { AnyPrefab, Bundle, BundleContent, Bundles } from './Bundles';
export { drawAhead } from './drawAhead';
export * from './Picture';
export type { ShippedFiles, ShippedPicture } from './ShippedFiles';
