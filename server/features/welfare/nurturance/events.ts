export * from '../nurturanceGift/events';
