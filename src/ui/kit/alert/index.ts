export * from './Alert';
export * from './ConfirmWindow';
export * from './closeWithTween';
export * from './Helper';
export * from './HelperWindow';
