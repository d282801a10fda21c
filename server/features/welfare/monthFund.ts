import { MonthFundService } from '#protocol/monthFund';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const monthFund = unbuilt(empty(MonthFundService, 'GetMonthFundMsg'));
