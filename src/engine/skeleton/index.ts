export * from './Skeleton';
export type { SkeletonAnimation, SkeletonData, SkeletonPart } from './SkeletonData';
