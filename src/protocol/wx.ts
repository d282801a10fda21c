import { bool, message, service } from './wire';

export class WXPlayerRecord extends message({
  /** The reward for collecting the game was drawn. */
  collectibleReward: bool,
}) {}

export class WXService extends service('WXService', {
  send: {
    GetWXCollectibleReward: [21506, {}],
  },
  on: {
    WXPlayerRecord: [21505, WXPlayerRecord],
    WXCollectibleRewardResponse: [21506, { collectibleReward: bool }],
  },
}) {}
