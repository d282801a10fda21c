import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { color } from '#art/theme';

export const visitArt = pictures('ui/miniGame', {
  /** 0 after a loss, 1 after a win. */
  result: (outcome: number) =>
    outcome === 0
      ? backdrop({ mood: 'night', horizon: 640, seed: 4, shade: color.nightDeep }, '')
      : backdrop({ mood: 'dawn', horizon: 640, seed: 4, shade: color.jadeDeep }, ''),
});
