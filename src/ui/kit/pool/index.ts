export * from './NodePool';
export * from './NodePoolComp';
export * from './NodePoolManager';
