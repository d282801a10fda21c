export * from './nurturanceGift/nurturanceGift';
