export * from './GiftRow';
export * from './PriceButton';
export * from './RewardStrip';
