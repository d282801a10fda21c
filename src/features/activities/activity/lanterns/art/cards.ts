import { line } from '#art/maps/pen';
import { at, oval, plaque, rounded, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';
import { EActHuaDengStreetRandomEventType as Card } from '#enums';
import { die } from './dice';
import { edged, glow, lantern, NIGHT, paints, RED, star } from './parts';

export const CARD = { width: 188, height: 304 };

const cloud =
  at(18, -18, 0.8, star) +
  wash(oval(-20, 4, 18, 15), 0x77809b) +
  wash(oval(2, -5, 22, 20), 0x77809b) +
  wash(rounded(-36, 0, 74, 22, 11), 0x77809b) +
  line('M-18 28l-4 9M0 28l-4 9M18 28l-4 9', color.azure, 3);

const box =
  glow(0, -6, 50) +
  edged(rounded(-28, -6, 56, 34, 4), RED, color.goldLight, 2) +
  edged('M-32-4V-12Q-32-26-16-26H16Q32-26 32-12V-4z', color.cinnabar, color.goldLight, 2) +
  edged(oval(0, 0, 8), color.goldLight, color.goldDeep);

const signs: Readonly<Record<Card, string>> = {
  [Card.NONE]: '',
  [Card.DARK_CLOUD]: cloud,
  [Card.DOUBLE_POINT]: at(-15, -12, 0.42, die(3, false)) + at(15, 13, 0.42, die(3, false)),
  [Card.DOUBLE_STAR]: glow(0, 0, 50) + at(-17, -9, 1.1, star) + at(17, 11, 1.1, star),
  [Card.POWER_BOX]: box,
};

const card = (paper: number, body: string): Drawing =>
  document(
    CARD.width,
    CARD.height,
    paints +
      edged(rounded(2, 2, CARD.width - 4, CARD.height - 4, 12), paper, color.gold, 3) +
      line(plaque(10, 10, CARD.width - 20, CARD.height - 20, 9), color.gold, 1.5) +
      at(CARD.width / 2, 0, 1, body),
  );

export const cardBack = (): Drawing =>
  card(
    color.cinnabarDeep,
    edged('M0 56L68 152L0 248L-68 152z', NIGHT.base) +
      line('M0 58V120', color.gold, 2) +
      at(0, 146, 1.9, lantern) +
      at(0, 34, 0.45, star) +
      at(0, 270, 0.45, star),
  );

export const cardFace = (drawn: Card): Drawing =>
  card(color.paper, at(0, 80, 1, edged(oval(0, 0, 56), NIGHT.base, color.gold, 2.5) + signs[drawn]));
