export * from './AmountTool';
export * from './AutoClose';
export * from './CommonHoverTips';
export * from './CutTime';
export * from './GiftPriceTextComp';
export * from './ProgressBarComp';
