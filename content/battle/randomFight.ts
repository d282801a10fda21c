import type { BeginRecord } from '#battle/sim/BeginRecord';
import { TwisterUtils } from '#battle/sim/TwisterUtils';
import { jointSpells, roleIdeas } from '#content/battle';
import { type SampleSide, sampleFight } from './fighter';

/** Six sample roles against six others, with joint spells, all drawn from the seed. */
export function randomFight(seed: number): BeginRecord {
  const random = new TwisterUtils(seed);
  const roleIds = roleIdeas.map(({ id }) => id);
  const side = (): SampleSide => ({
    roles: random.getRandomArrayElements(roleIds, 6),
    jointSpell: random.getRandomArrayElements(jointSpells, 1)[0].id,
  });
  return sampleFight(seed, side(), side());
}
