import { Item, stageId } from '../ids';
import { item } from '../items/items';
import { goods, type Thing } from '../write';

/** What wandering roles bring home, the better the farther they go: chapter, stage, thing, and the minutes between two. */
const all: readonly (readonly [chapter: number, place: number, id: number, rarity: number])[] = [
  [1, 1, Item.BREAKTHROUGH_PILL, 30],
  [1, 3, Item.REFINED_IRON, 40],
  [2, 3, Item.HARDENING_STONE, 60],
  [3, 1, Item.RECRUIT_TICKET, 480],
  [4, 1, Item.TALENT_DEW, 90],
  [5, 1, Item.WASHING_SAND, 120],
  [6, 1, Item.DESTINY_DUST, 60],
  [7, 1, Item.AWAKENING_STONE, 360],
  [8, 1, Item.SKY_BOOK_INK, 180],
  [9, 1, Item.WEAPON_SOUL, 240],
];

/** The fields of a stage's row that say what idling finds there. */
export function findsAt(stage: number): { hangupDropShow: Thing[]; hangupDrop: string } {
  const finds = all.filter(([chapter, place]) => stage >= stageId(chapter, place));
  return {
    hangupDropShow: finds.map(([, , id]) => goods(id)),
    hangupDrop: finds.map(([, , , rarity]) => rarity).join('|'),
  };
}

/** Texts with numbers of their own: a constant names them. */
const First = 900_001;
const names = new Map(item.map(({ id, name }) => [id, name]));

export const hints: Readonly<Record<number, string>> = Object.fromEntries(
  all.map(([chapter, place, id], i) => [First + i, `通关${chapter}-${place}后，历练会带回${names.get(id)}`]),
);

/** Up to which stage each hint is news. */
export const hintsByStage = all.map(([chapter, place], i) => `${stageId(chapter, place) - 1}_${First + i}`).join('|');
