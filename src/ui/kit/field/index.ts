export * from './BaseMapController';
export * from './MapTouchController';
export * from './PanField';
