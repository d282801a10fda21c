import type { Feature } from '../frame/GameServer';
import { battleSettings } from './battleSettings';
import { functions } from './functions';
import { gameNotices } from './gameNotices';
import { goods } from './goods';
import { guide } from './guide';
import { looks } from './looks';
import { mail } from './mail';
import { notYet } from './notYet';
import { players } from './players';
import { profile } from './profile';
import { resources } from './resources';
import { session } from './session';

/** In the order in which their states follow a login: the player's record comes first. */
export const features: readonly Feature[] = [
  session,
  functions,
  profile,
  looks,
  resources,
  goods,
  guide,
  gameNotices,
  battleSettings,
  players,
  mail,
  notYet,
];
