import { ClimbService } from '#protocol/climb';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const climb = unbuilt(empty(ClimbService, 'GetClimbMsg'));
