export * from '../nurturanceGift/integral';
