export * from './EMessageType';
export { MessageBase } from './MessageBase';
export * from './MessageQueue';
export * from './messages';
export { Marquee, marquee } from './popups/Marquee';
export { PowerChangeTips } from './popups/PowerChangeTips';
export { VipUpgradeWindow } from './popups/VipUpgradeWindow';
