export * from './preloadSkeleton';
export * from './Skeleton';
export type { SkeletonAnimation, SkeletonData, SkeletonPart } from './SkeletonData';
