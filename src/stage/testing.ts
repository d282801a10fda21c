import { dal } from '#core/dal';
import { isVisible, tap } from '#testing';
import { until } from '#testing/until';

/** Taps the battle button and through the story, with the first answer to each question, until the battle is opened. */
export async function playStory(): Promise<void> {
  tap('LiLianWindow BtnBattle');
  await until(
    () => dal.battle.battleCreateInfo,
    () => {
      const next = ['BtnChoice0', 'StageMapChat BtnNext'].find(isVisible);
      if (next) tap(next);
    },
  );
}
