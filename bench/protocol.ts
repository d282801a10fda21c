import { readdirSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';
import { FightRoundsInfo } from '#protocol/fight';
import { GetGoodsMsg } from '#protocol/goods';
import { PlayerInfo } from '#protocol/login';
import { GetMailMsg } from '#protocol/mail';
import { IRoleInfo } from '#protocol/role';
import { protobufTwin } from '#protocol/testing/protobufTwin';
import { type Draft, decode, encode, list, message, type RecordClass } from '#protocol/wire';
import { median } from './lib/median';

class LoginState extends message({
  player: PlayerInfo,
  roles: list(IRoleInfo),
  goods: GetGoodsMsg,
  mails: GetMailMsg,
}) {}

const times = <T>(count: number, make: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => make(i));

const NOW = 1_750_000_000_000;

const loginState: Draft<LoginState> = {
  player: { playerId: 100_012_345, name: '青云剑客', level: 87, vipLevel: 6, serverName: '蜀山一区', serverTime: NOW },
  roles: times(60, i => ({
    instanceId: 5000 + i,
    id: 1001 + (i % 40),
    level: 1 + i * 3,
    orginLevel: 1 + i * 3,
    quality: i % 16,
    talentIds: [i % 5, 0, 3],
    talentAttrs: [{ pos: 1, level: i % 9, number: [1, 2] }],
  })),
  goods: { infos: times(300, i => ({ itemId: 30_000 + i, number: i * 997 })) },
  mails: {
    infos: times(20, i => ({
      id: 1 + i,
      time: NOW - i * 86_400_000,
      name: '系统',
      title: 'mail_title_3',
      contect: '道友在本次宗门大比中表现出色，特此奖励，望再接再厉。',
      params: ['青云剑客'],
      items: times(3, item => ({ type: 1, itemId: 30_000 + item, number: 100 })),
    })),
  },
};

const strike = (caster: number, target: number) => ({
  spellId: 1000 + caster,
  casterPosIndex: caster,
  targetsPosIndex: [target, 14 - (target % 3)],
  results: [
    {
      type: 1,
      casterPosIndex: caster,
      targetPosIndex: target,
      removeHP: { type: 1, value: 3_700_000 + caster * 1013, isCrit: target % 2 === 0 },
    },
    { type: 7, casterPosIndex: caster, targetPosIndex: target, buff: { buffId: 2000 + target, num: 1 } },
  ],
});

/** Twenty rounds of six against six. */
const fight: Draft<FightRoundsInfo> = {
  openAttrs: times(12, posIndex => ({ posIndex, attrs: times(4, type => ({ type, value: 1200 })), spellId: 9 })),
  openSkill: times(4, i => strike(i, 9 + i)),
  round: times(20, round => ({
    roundIndex: round + 1,
    buffs: times(6, posIndex => ({ posIndex, buffs: [{ buffId: 2003, num: 2, value: 150 }] })),
    actionSequence: times(12, turn => ({
      posIndex: turn,
      type: turn % 3,
      action: [strike(turn % 6, 9 + (turn % 6))],
      otherUnitAnger: [{ posIndex: 50, anger: 10 * turn }],
    })),
    endAction: [strike(2, 11)],
  })),
};

const RUNS = 31;

function milliseconds(work: () => unknown): number {
  const start = performance.now();
  for (let i = 0; i < 20; i++) work();
  return performance.now() - start;
}

/** How much longer ours takes than theirs, in runs that alternate. */
const ratio = (ours: () => unknown, theirs: () => unknown) =>
  median(times(RUNS, () => milliseconds(ours) / milliseconds(theirs)));

function compare<T>(name: string, type: RecordClass<T>, draft: Draft<T>) {
  const twin = protobufTwin(type);
  const bytes = encode(type, name, draft);
  const record = decode(type, name, bytes);
  return {
    decode: ratio(
      () => decode(type, name, bytes),
      () => twin.toObject(twin.decode(bytes), { longs: Number, defaults: true }),
    ),
    encode: ratio(
      () => encode(type, name, record as Draft<T>),
      () => twin.encode(record as object).finish(),
    ),
  };
}

/** What the messages that the client uses add to its script, compressed. */
async function scriptSize(): Promise<number> {
  const entry = readdirSync('src/protocol').filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const built = await build({
    configFile: false,
    logLevel: 'silent',
    build: { write: false, minify: true, lib: { entry: entry.map(file => `src/protocol/${file}`), formats: ['es'] } },
  });
  const chunks = [built].flat().flatMap(result => ('output' in result ? result.output : []));
  return gzipSync(chunks.map(chunk => ('code' in chunk ? chunk.code : '')).join('')).length;
}

/** Compares our codec with one that compiles its own code for each message and delivers the same plain records. */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  const results = [compare('login', LoginState, loginState), compare('fight', FightRoundsInfo, fight)];
  print('protocol.decode_ratio', Math.max(...results.map(result => result.decode)));
  print('protocol.encode_ratio', Math.max(...results.map(result => result.encode)));
  print('protocol.script_kb', (await scriptSize()) / 1000);
}
