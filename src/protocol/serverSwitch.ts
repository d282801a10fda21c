import { bool, int32, list, message, service } from './wire';

export class ServerSwitchInfo extends message({
  /** A function's id. */
  switchType: int32,
  open: bool,
}) {}

export class GetServerSwitchListMsg extends message({
  /** Functions that are missing keep their switch. */
  infos: list(ServerSwitchInfo),
}) {}

export class ServerSwitchService extends service('ServerSwitchService', {
  send: {},
  on: {
    GetServerSwitchListMsg: [31489, GetServerSwitchListMsg],
  },
}) {}
