import { ActInfoV2Service } from '#protocol/actInfoV2';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const activity = unbuilt(empty(ActInfoV2Service, 'GetActInfoResult'));
