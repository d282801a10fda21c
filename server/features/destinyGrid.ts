import { DestinyGridService } from '#protocol/destinyGrid';
import { empty, unbuilt } from '../frame/unbuilt';

export const destinyGrid = unbuilt(empty(DestinyGridService, 'GetDestinyGridMsg'));
