import { MonthFundService } from '#protocol/monthFund';
import { empty, unbuilt } from '../frame/unbuilt';

export const monthFund = unbuilt(empty(MonthFundService, 'GetMonthFundMsg'));
