import { expect, test } from 'vitest';
import { EGeniusType, EOutlineType } from '#enums';
import { lastStage, levelAt, qualityAt } from '../stage/pace';
import { attributesAt } from './growth';
import { talentLevel, talentQualities } from './talents';

/** The first stage that expects roles of this quality. */
function openingOf(quality: number): number {
  let stage = 1;
  while (stage < lastStage && qualityAt(stage) < quality) stage++;
  return stage;
}

test('a place that is raised to its last level makes a role stronger, and not twice as strong', () => {
  const fighter = { outline: EOutlineType.ATTACK, genius: EGeniusType.JIA };
  for (const [i, quality] of talentQualities.entries()) {
    const own = attributesAt(fighter, levelAt(openingOf(quality)), quality);
    const last = talentLevel.findLast(({ pos }) => pos === i + 1)?.attributes ?? [];
    for (const { id, value } of own.slice(0, 4)) {
      const share = (last.find(raised => raised.id === id)?.value ?? 0) / value;
      expect(share, `place ${i + 1}, attribute ${id}`).toBeGreaterThan(0.05);
      expect(share, `place ${i + 1}, attribute ${id}`).toBeLessThan(0.5);
    }
  }
});
