import { ClimbService } from '#protocol/climb';
import { empty, unbuilt } from '../frame/unbuilt';

export const climb = unbuilt(empty(ClimbService, 'GetClimbMsg'));
