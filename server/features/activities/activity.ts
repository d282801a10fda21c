import { EActivityType } from '#enums';
import { ActInfoV2Service } from '#protocol/actInfoV2';
import type { Feature } from '#server/frame/Feature';
import { runOf } from './runs';

/** Those that have their screens. */
const ANNOUNCED = [EActivityType.OPENING_CEREMONY];

export const activity: Feature = {
  serve: player => () =>
    player.service(ActInfoV2Service).GetActInfoResult({ infos: ANNOUNCED.flatMap(id => runOf(player, id) ?? []) }),
};
