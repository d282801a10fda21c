export * from './BaseAnimPlayer';
export * from './CloudLoadingComp';
export * from './IconEffect';
export * from './PowerChangeItem';
export * from './PowerChangeTips';
export * from './SpineKit';
export * from './VipUpgradeWindow';
