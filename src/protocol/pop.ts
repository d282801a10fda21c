import { service } from './wire';

export class PopService extends service('PopService', {
  send: {},
  on: {
    GodFightSeasonBeginPopMsg: [31233, {}],
  },
}) {}
