export * from '../nurturanceGift/limitTasks';
