export * from './Button';
export * from './EditBox';
export * from './Scroll';
export type * from './ScrollEvents';
export * from './ScrollView';
export * from './Toggle';
export * from './ToggleGroup';
export * from './WebView';
