export * from './BaseView';
export * from './keepInSight';
export * from './notchHeight';
export * from './SafeArea';
export * from './SafeAreaAdapter';
export * from './ScaleViewTween';
export * from './ShowLayerComp';
