import { Item, stageId } from '../ids';
import { item } from '../items/items';
import { goods, type Thing } from '../write';

/** What wandering roles bring home, the better the farther they go: chapter, stage and thing. */
const all: readonly (readonly [chapter: number, place: number, id: number])[] = [
  [1, 1, Item.BREAKTHROUGH_PILL],
  [1, 3, Item.REFINED_IRON],
  [2, 3, Item.HARDENING_STONE],
  [3, 1, Item.RECRUIT_TICKET],
  [4, 1, Item.TALENT_DEW],
  [5, 1, Item.WASHING_SAND],
  [6, 1, Item.DESTINY_DUST],
  [7, 1, Item.AWAKENING_STONE],
  [8, 1, Item.SKY_BOOK_INK],
  [9, 1, Item.WEAPON_SOUL],
];

export const findsAt = (stage: number): Thing[] =>
  all.filter(([chapter, place]) => stage >= stageId(chapter, place)).map(([, , id]) => goods(id));

/** Texts with numbers of their own: a constant names them. */
const First = 900_001;
const names = new Map(item.map(({ id, name }) => [id, name]));

export const hints: Readonly<Record<number, string>> = Object.fromEntries(
  all.map(([chapter, place, id], i) => [First + i, `通关${chapter}-${place}后，历练会带回${names.get(id)}`]),
);

/** Up to which stage each hint is news. */
export const hintsByStage = all.map(([chapter, place], i) => `${stageId(chapter, place) - 1}_${First + i}`).join('|');
