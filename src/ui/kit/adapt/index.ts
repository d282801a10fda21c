export * from './BaseView';
export * from './notchHeight';
export * from './SafeArea';
export * from './SafeAreaAdapter';
export * from './ScaleViewTween';
export * from './ShowLayerComp';
