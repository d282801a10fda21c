import { Configure } from '#core/settings/Configure';
import { EMiniGameType } from '#core/settings/EMiniGameType';
import { EWindowType } from '#enums';
import { openDoor } from '#ui/kit/nav/openDoor';

/** That of the mini-game which the build plays. */
export function openLevelEditor(): void {
  const kind = Configure.miniGameModel;
  if (kind === EMiniGameType.PERSON) openDoor(EWindowType.PERSON_RELATION_EDITOR);
  else if (kind === EMiniGameType.PERSON_BATTLE) openDoor(EWindowType.FORMATION_RELATION_EDITOR);
  else openDoor(EWindowType.MINI_GAME_DOG_EDITOR);
}
