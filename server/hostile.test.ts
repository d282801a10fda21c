/// <reference types="vite/types/importMeta.d.ts" />
import { expect, test } from 'vitest';
import { world } from '#content/world';
import { resource } from '#core/text/rewards';
import { EHeadResType, ErrorCode } from '#enums';
import { MiniGameService } from '#protocol/miniGame';
import { TargetRewardService } from '#protocol/targetReward';
import { expectError } from '#testing';
import { features } from './features';
import { Content } from './frame/Content';
import type { Feature } from './frame/Feature';
import type { Player } from './frame/Player';
import { allow, refuse } from './frame/Refusal';
import { playerState } from './frame/state';
import { gain } from './owned/things';
import { checkedFeatures } from './testing/checkedFeatures';
import { Attacker } from './testing/hostile/Attacker';
import type { Hints } from './testing/hostile/Hints';

const content = new Content(world);

const hintFiles = import.meta.glob<Hints>('./testing/hostile/hints/*.ts', { import: 'hints' });

const hintsFor = async (featureName: string): Promise<Hints> =>
  (await hintFiles[`./testing/hostile/hints/${featureName}.ts`]?.()) ?? {};

let attacker = new Attacker(content, features);

test.each(await checkedFeatures())('%s stands hostile requests', async (name, feature) => {
  if (attacker.hasMovedClock) attacker = new Attacker(content, features);
  expect(await attacker.attack(feature, await hintsFor(name))).toEqual([]);
});

test('each hint is for a feature', () => {
  const named = Object.keys(hintFiles).map(file => file.match(/([^/]+)\.ts$/)![1]);
  expect(named.filter(name => !Object.hasOwn(features, name))).toEqual([]);
});

const ledger = playerState('ledger', () => ({ share: 0, isPaid: false }));
const give = (player: Player, number: number) => gain(player, [resource(EHeadResType.SYCEE, number)]);

function payForEach(player: Player, ids: readonly number[]): void {
  allow(!ledger(player).isPaid, ErrorCode.REWARD_RECEIVE);
  ledger(player).isPaid = true;
  give(player, ids.length);
}

test.each<[fault: string, answer: (player: Player, ids: number[]) => void, hints?: Hints]>([
  ['it throws', (_, [id]) => void new Array(id)],
  ['an amount is -', (player, [id = 0]) => give(player, Math.min(id, 0))],
  ['is not a number', (player, [id]) => void Object.assign(ledger(player), { share: 1 / id })],
  ['2 times', player => give(player, 1)],
  ['41 times', player => give(player, 1), { paysAgain: ['GetTargetRewardRequest'] }],
  ['the doubles pay', payForEach],
  ['was always refused', () => refuse(ErrorCode.CONDITIONS_NOT_MET)],
])('a careless feature is found out: %s', async (fault, answer, hints) => {
  if (fault === 'it throws') expectError(/Invalid array length/);
  const careless: Feature = {
    serve(player) {
      const service = player.service(TargetRewardService);
      service.on('GetTargetRewardRequest', ({ id }) => {
        answer(player, id);
        service.GainTargetRewardMsg({});
      });
    },
  };
  const faults = await new Attacker(content, { session: features.session, careless }).attack(careless, hints);
  expect(faults).toEqual([expect.stringContaining(fault)]);
});

test.each<[fault: string, answer: (player: Player) => unknown]>([
  ['is repeatable, and pays', player => give(player, 1)],
  ['is repeatable, and changes something', player => ledger(player).share++],
])('a request that is marked wrongly is found out: it %s', async (fault, answer) => {
  const careless: Feature = {
    serve(player) {
      const service = player.service(MiniGameService);
      service.on('GetMiniGameInfo', () => {
        answer(player);
        service.MiniGameInfo({});
      });
    },
  };
  const faults = await new Attacker(content, { session: features.session, careless }).attack(careless);
  expect(faults).toEqual([expect.stringContaining(fault)]);
});
