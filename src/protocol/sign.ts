import { bool, int32, message, service } from './wire';

export class SignInfo extends message({
  /** Days signed in this round. */
  times: int32,
  /** From 1; 0 stands for 1. */
  round: int32,
  /** Today is still to be signed. */
  sign: bool,
  canSignNum: int32,
}) {}

export class SignService extends service('SignService', {
  send: {
    DoSign: [23810, {}],
  },
  on: {
    SignInfo: [23809, SignInfo],
    DoSignResult: [23810, { update: SignInfo }],
  },
}) {}
