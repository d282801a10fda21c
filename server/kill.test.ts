import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { Item } from '#content/ids';
import { EHeadResType } from '#enums';
import { GoodsService } from '#protocol/goods';
import { MailService } from '#protocol/mail';
import { openSocket } from './testing/openSocket';
import { Visitor } from './testing/Visitor';

const ROUNDS = 12;

async function buildServer(): Promise<string> {
  const outDir = mkdtempSync(join(tmpdir(), 'killable-'));
  onTestFinished(() => rmSync(outDir, { recursive: true }));
  const root = fileURLToPath(new URL('..', import.meta.url));
  const ssr = 'server/testing/killable.ts';
  await build({ configFile: false, logLevel: 'error', root, ssr: { noExternal: true }, build: { ssr, outDir } });
  return outDir;
}

async function start(folder: string): Promise<{ server: ChildProcess; address: string }> {
  const args = [join(folder, 'killable.js'), join(folder, 'players.journal')];
  const server = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'inherit'] });
  onTestFinished(() => void server.kill('SIGKILL'));
  const [port] = await once(server.stdout!, 'data');
  return { server, address: `ws://127.0.0.1:${Number(port)}/game` };
}

type Listed = { infos: { type?: number; itemId?: number; number: number }[] };

test('killed again and again, it has what it had acknowledged', async () => {
  const folder = await buildServer();
  let coins = 0;
  let isUnderWay = false;
  for (let round = 0; round < ROUNDS; round++) {
    const { server, address } = await start(folder);
    const visitor = new Visitor(() => openSocket(address));
    await visitor.enter();
    const state = Object.fromEntries(await visitor.hearUntil('EnterGame'));
    const use = () => visitor.service(GoodsService).UseGoods({ itemId: Item.RECRUIT_TICKET, number: 1 });
    if (round === 0) {
      visitor.service(MailService).ReceiveMailRequest({ id: 0 });
      await visitor.hearUntil('MailStatusNotice');
      coins = 20_000;
    } else {
      const found = (state.ResourceUpdateMsg as Listed).infos.find(({ type }) => type === EHeadResType.COIN)!.number;
      // Using the ticket gives a coin and the ticket back: both or none.
      expect((state.GetGoodsMsg as Listed).infos).toEqual([{ itemId: Item.RECRUIT_TICKET, number: 10, endTime: 0 }]);
      if (isUnderWay && found === coins + 1) coins++;
      expect(found).toBe(coins);
    }
    for (let i = 0; i < 5; i++) {
      use();
      await visitor.hearUntil('RewardMsg');
      coins++;
    }
    isUnderWay = round % 2 === 1;
    if (isUnderWay) {
      use();
      await setTimeout(round / 10);
    }
    server.kill('SIGKILL');
    await once(server, 'exit');
  }
  expect(coins).toBeGreaterThanOrEqual(20_000 + 5 * ROUNDS);
}, 120_000);
