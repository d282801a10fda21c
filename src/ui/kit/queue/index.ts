export * from './EMessageType';
export * from './Marquee';
export { MessageBase } from './MessageBase';
export * from './MessageQueue';
export * from './messages';
