import { DestinyGridService } from '#protocol/destinyGrid';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const destinyGrid = unbuilt(empty(DestinyGridService, 'GetDestinyGridMsg'));
