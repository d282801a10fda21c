import { Configure } from '#core/settings/Configure';
import { EMiniGameType } from '#core/settings/EMiniGameType';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';

/** Opens the level editor of the mini-game that this build plays. */
export function openLevelEditor(): void {
  const kind = Configure.miniGameModel;
  if (kind === EMiniGameType.PERSON) WindowKit.instance.OpenWindow(EWindowType.PERSON_RELATION_EDITOR);
  else if (kind === EMiniGameType.PERSON_BATTLE) WindowKit.instance.OpenWindow(EWindowType.FORMATION_RELATION_EDITOR);
  else WindowKit.instance.OpenWindow(EWindowType.MINI_GAME_DOG_EDITOR);
}
