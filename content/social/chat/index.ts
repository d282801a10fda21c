import type { Feature } from '#content/compiler/Feature';
import { stageId } from '#content/ids';
import { EChatType } from '#enums';
import { texts } from './texts';

/** The stage to pass before one may speak in a channel. */
const limits = [
  [EChatType.CHAT_WORLD, stageId(1, 5)],
  [EChatType.CHAT_RECURIT, stageId(1, 5)],
  [EChatType.CHAT_USER, stageId(2, 1)],
  [EChatType.CHAT_GUILD, 0],
  [EChatType.CHAT_CROSS, stageId(3, 10)],
];

export const chat: Feature = {
  texts,
  constants: Object.fromEntries(limits.map(([channel, stage]) => [`chat.limit.${channel}`, stage])),
};
