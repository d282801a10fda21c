import { dal } from '#core/dal';
import { SoundKit } from '#core/sound/SoundKit';
import { ENoviceStepType, EMenuFrameTabType as Tab } from '#enums';
import { ESoundType } from '#ui/kit/ESoundType';
import { playSound } from '#ui/kit/playSound';

/** Other tabs keep the music that plays. */
const music: { readonly [Type in Tab]?: string } = {
  [Tab.DONG_TIAN]: 'dongtian',
  [Tab.LI_LIAN]: 'home',
  [Tab.FACTION]: 'zongmen',
  [Tab.MINI_GAMES]: 'zhujue',
};

export function playTabSounds(tab: Tab): void {
  playSound(ESoundType.MENU);
  const track = music[tab];
  // A build that opens with a mini-game leaves its music on.
  const isHeld = tab === Tab.LI_LIAN && dal.guide.isNeedGuide(ENoviceStepType.MINI_GAME_1);
  if (track && !isHeld) SoundKit.instance?.playBGM(track);
}
