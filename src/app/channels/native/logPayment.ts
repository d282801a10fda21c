import { readReport } from './readMessage';

const outcomes = {
  onPaySuccess: ['支付成功', 'cpOrderId', 'sdkOrderId', 'payType'],
  onPayFail: ['支付失败', 'cpOrderId', 'sdkOrderId', 'payType'],
  onPayCancel: ['支付取消', 'cpOrderId'],
} as const;

/** How a payment has ended matters to the log alone: the game server brings what was bought. */
export function logPayment(callback: keyof typeof outcomes, json: string): void {
  const [outcome, ...fields] = outcomes[callback];
  const message = readReport(callback, `解析${outcome}数据失败!`, json);
  if (message) console.log(`${outcome}:`, ...fields.map(field => `${field} ${message[field]}`));
}
