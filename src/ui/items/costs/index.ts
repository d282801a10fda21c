export { ItemCost, itemCost, itemPrice } from './ItemCost';
export * from './ItemCost2';
export * from './ItemCostList';
