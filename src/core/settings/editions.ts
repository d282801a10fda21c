import type { Configure } from './Configure';
import { EMiniGameType } from './EMiniGameType';

/** The settings in which an edition of the game differs from the ordinary one. */
export type Edition = Partial<
  Pick<typeof Configure, 'isAI' | 'isEndlessTowerModel' | 'enableMiniGame' | 'enableMiniGameGuide' | 'miniGameModel'>
>;

const withMiniGame = (miniGameModel: EMiniGameType): Edition => ({
  enableMiniGameGuide: true,
  miniGameModel,
});

const editions = {
  tower: { isEndlessTowerModel: true, enableMiniGame: false, miniGameModel: EMiniGameType.ENDLESS_TOWER },
  discount: { isAI: true },
  dog: withMiniGame(EMiniGameType.DOG),
  person: withMiniGame(EMiniGameType.PERSON),
  personBattle: withMiniGame(EMiniGameType.PERSON_BATTLE),
} satisfies Record<string, Edition>;

export type EditionName = keyof typeof editions;

/** The settings of an edition, to be laid over `Configure` before the game starts. */
export function editionOf(name: string): Edition {
  if (Object.hasOwn(editions, name)) return editions[name as EditionName];
  console.warn(`There is no edition "${name}", only ${Object.keys(editions).join(', ')}`);
  return {};
}
