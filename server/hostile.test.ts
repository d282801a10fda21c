import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { world } from '#content/world';
import { EHeadResType } from '#enums';
import { GeneralService } from '#protocol/general';
import { expectError } from '#testing';
import { isChecked } from '#testing/isChecked';
import { features } from './features';
import { Content } from './frame/Content';
import type { Feature } from './frame/Feature';
import type { Player } from './frame/Player';
import { playerState } from './frame/state';
import { gain } from './owned/things';
import { Attacker } from './testing/hostile/Attacker';

/** Requests for which the client awaits no answer. */
const UNANSWERED = ['BattleRoundFrame', 'MultiBattleRoundFrame', 'RedTimeRequest', 'GetTargetRewardRequest'];

const content = new Content(world);

/** All that the checked files of features export. */
async function checkedExports(): Promise<unknown[]> {
  const files = readdirSync(new URL('features', import.meta.url), { recursive: true, encoding: 'utf8' })
    .map(file => `features/${file.replaceAll('\\', '/')}`)
    .filter(file => /(?<!\.test)\.ts$/.test(file) && isChecked(`server/${file}`));
  const modules = await Promise.all(files.map(file => import(/* @vite-ignore */ `./${file}`)));
  return modules.flatMap(module => Object.values(module));
}

const exported = await checkedExports();
const checked = Object.entries(features).filter(([, feature]) => exported.includes(feature));

test.each(checked)('%s stands hostile requests', async (_, feature) => {
  expect(await new Attacker(content, features, UNANSWERED).attack(feature)).toEqual([]);
});

const score = playerState('score', () => ({ share: 0 }));

test.each<[fault: string, answer: (player: Player, number: number) => void]>([
  ['it throws', (_, number) => void new Array(number)],
  [
    'an amount is -',
    (player, number) => gain(player, [{ type: EHeadResType.SYCEE, itemId: 0, number: Math.min(number, 1) }]),
  ],
  ['is not a number', (player, number) => void Object.assign(score(player), { share: 1 / number })],
])('a careless feature is found out: %s', async (fault, answer) => {
  if (fault === 'it throws') expectError(/Invalid array length/);
  const careless: Feature = {
    serve(player) {
      const general = player.service(GeneralService);
      general.on('BuyRecoverResourceRequest', ({ number }) => {
        answer(player, number);
        general.GetRecoverResourceMsg({});
      });
    },
  };
  const faults = await new Attacker(content, { session: features.session, careless }).attack(careless);
  expect(faults).toEqual([expect.stringContaining(fault)]);
});
