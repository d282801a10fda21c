/** A player's hands and eyes: in a test, or in a real browser. */
interface Player {
  tap(name: string): Promise<void>;
  /** Waits until a node says something. */
  read(name: string, part: string): Promise<void>;
}

/** One way through the ledger with all that a window has: list, tabs, countdown and a question. */
export async function settleLedger({ tap, read }: Player): Promise<void> {
  await read('LedgerWindow', '后封账');
  await read('entries 0', '卖炭翁钱16');
  await tap('entries 0 BtnCollect');
  await read('entries 0', '守庙人钱24');
  await tap('TabItempaid');
  await read('entries', '卖炭翁钱16');
  await tap('TabItemowed');
  await tap('BtnForgive');
  await read('ConfirmWindow', '当真勾销');
  await tap('BtnOK');
  await read('LedgerWindow', '没有人欠灯油');
}
