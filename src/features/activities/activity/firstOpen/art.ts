import { pictures } from '#art/lazy';
import { banner } from '#art/scenes/banner';
import { cloud, pine } from '#art/scenes/life';
import { type MoodName, moods } from '#art/scenes/moods';
import { at, onBothSides, oval, wash } from '#art/shapes';
import { css, document, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { ECampType } from '#enums';

export const BANNER = { width: 580, height: 270 } as const;
const GATE = 520;

const moodOfCamp: Partial<Record<ECampType, MoodName>> = {
  [ECampType.WARRIOR]: 'fire',
  [ECampType.ZEN]: 'autumn',
  [ECampType.TAOISM]: 'spring',
  [ECampType.CONFUCIANIST]: 'snow',
  [ECampType.EMPEROR]: 'night',
};

const moodOf = (camp: ECampType): MoodName => moodOfCamp[camp] ?? 'spirit';

/** The valley's round gate, lit from behind, between two cliffs. Its middle is the origin. */
function gate(camp: ECampType): string {
  const { disc, mist, line, ink, sky } = moods[moodOf(camp)];
  const cliff = wash('M70 206L104 120L130 132L150 52L176 70L198 24A200 200 0 0 1 70 190z', ink[1]);
  return (
    `<defs>${radial('beyond', [mist, sky[2], sky[0]])}${radial('halo', [
      [disc, 1],
      [disc, 0.8],
      [disc, 0],
    ])}</defs>` +
    path(oval(0, 0, 258), 'fill="url(#halo)"') +
    path(oval(0, 0, 200), 'fill="url(#beyond)"') +
    onBothSides(cliff + pine(160, 62, 0.7)) +
    path(oval(0, 0, 204), `fill="none" stroke="${css(ink[2])}" stroke-width="18"`) +
    path(oval(0, 0, 204), `fill="none" stroke="${css(color.gold)}" stroke-width="4"`) +
    cloud(-255, -130, 0.6, mist, line) +
    cloud(100, -60, 0.6, mist, line)
  );
}

/** The guest's school gives both their colours. */
export const art = pictures('ui/guiGuFreely/firstOpen', {
  gate: (camp: ECampType) => document(GATE, GATE, at(GATE / 2, GATE / 2, 1, gate(camp))),
  banner: (camp: ECampType) => banner({ ...BANNER, mood: moodOf(camp), seed: 13 }, ''),
});
