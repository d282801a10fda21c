export * from './AmountTool';
export * from './AutoClose';
export * from './GiftPriceTextComp';
export * from './ProgressBarComp';
