export * from '../nurturanceGift/raffle';
