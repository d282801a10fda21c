export * from './beyondPhone';
export * from './FillsColumn';
export * from './keepInSight';
export * from './SafeArea';
export * from './ScaleViewTween';
