export * from './GiftCell';
export * from './GiftRow';
export * from './PriceButton';
export * from './RewardStrip';
