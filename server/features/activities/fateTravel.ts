import { FateTravelService } from '#protocol/fateTravel';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const fateTravel = unbuilt(empty(FateTravelService, 'FateTravelInfoMsg'));
