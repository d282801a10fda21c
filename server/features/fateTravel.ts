import { FateTravelService } from '#protocol/fateTravel';
import { empty, unbuilt } from '../frame/unbuilt';

export const fateTravel = unbuilt(empty(FateTravelService, 'FateTravelInfoMsg'));
