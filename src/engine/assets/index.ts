export type { AssetKind, AssetKinds, Assets } from './Assets';
export type { AnyPrefab, Bundle, BundleContent, Bundles } from './Bundles';
export { drawAhead, groundsIn, groundsOf, PICTURE_SECONDS, picturesOf, withPatience } from './drawAhead';
export * from './Picture';
export type { ShippedFiles, ShippedPicture } from './ShippedFiles';
