import { ReturnRuinsService } from '#protocol/returnRuins';
import { empty, unbuilt } from '../frame/unbuilt';

export const returnRuins = unbuilt(empty(ReturnRuinsService, 'ReturnRuinsInfo'));
