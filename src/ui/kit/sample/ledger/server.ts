import type { Connection } from '#core/net/Connection';
import { serverSide } from '#protocol/wire';
import { LedgerService } from './messages';

const families = '赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦尤许';
const trades = ['挑灯人', '卖炭翁', '渡口船夫', '纸扎匠', '采药人', '守庙人', '铁匠', '说书先生'];

/** Answers the ledger's requests as the game server does for a feature of the game. */
export function serveLedger(connection: Connection, now: number, count = 5000): void {
  const entries = Array.from({ length: count }, (_, i) => ({
    id: i + 1,
    name: `${trades[i % trades.length]}${families[i % families.length]}${(i * 7) % 97}`,
    oil: ((i * 7919) % 500) + 1,
    isPaid: i % 10 === 9,
  }));
  const service = new (serverSide(LedgerService))(connection);
  const pay = (paid: typeof entries) => {
    for (const entry of paid) entry.isPaid = true;
    service.OilPaidMsg({ id: paid.map(({ id }) => id) });
  };
  service.on('CollectOilRequest', ({ id }) => pay(entries.filter(entry => entry.id === id && !entry.isPaid)));
  service.on('ForgiveOilRequest', () => pay(entries.filter(entry => !entry.isPaid)));
  service.LedgerMsg({ infos: entries, closeTime: now + 3 * 86_400_000 });
}
