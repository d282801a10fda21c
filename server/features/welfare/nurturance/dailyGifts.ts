export * from '../nurturanceGift/dailyGifts';
