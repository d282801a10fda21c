import { ReturnRuinsService } from '#protocol/returnRuins';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const returnRuins = unbuilt(empty(ReturnRuinsService, 'ReturnRuinsInfo'));
