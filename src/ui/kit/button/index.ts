export * from './AllClickView';
export * from './ButtonClickTime';
export * from './MeskButton';
export * from './Rapid';
