import { service, text } from './wire';

export class ExchangeService extends service('ExchangeService', {
  send: {
    UseGiftCodeRequest: [30977, { code: text }],
  },
  on: {
    UseGiftCodeResponse: [30977, { code: text }],
  },
}) {}
