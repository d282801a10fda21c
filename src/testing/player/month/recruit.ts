import { showsDot } from '../eyes';
import type { Sitting } from '../Sitting';

const TEN = 'RecruitMainWindow BtnTen';

/** Spends all tickets, ten at a time. */
export async function recruit(player: Sitting): Promise<void> {
  if (!(await player.press('Tab_DONG_TIAN', 'Unit_ZHAO_MU'))) return;
  while ((await player.see(TEN)) && showsDot(TEN)) await player.press(TEN);
}
