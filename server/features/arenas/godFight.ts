import { GodFightV1Service } from '#protocol/godFightV1';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const godFight = unbuilt(empty(GodFightV1Service, 'GodFightInfoV1'));
