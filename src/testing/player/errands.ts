import { showsDot } from './eyes';
import type { Sitting } from './Sitting';

export interface Errand {
  /** From the main screen on. Each is tapped only while it shows a dot. */
  readonly dots: readonly string[];
  /** What is tapped where the dots end. */
  readonly taps?: readonly string[];
}

const toHall = ['Tab_DONG_TIAN', 'Unit_ZHAO_MU'];

/** The dots that the player knows what to do about. A feature adds its own. */
export const errands: readonly Errand[] = [
  { dots: ['Side_SIGNIN'], taps: ['BtnDoSign'] },
  { dots: ['BtnFastIdle'], taps: ['FastHangUpMainWindow speedBtn'] },
  { dots: [...toHall, 'RecruitMainWindow BtnHalf'] },
  { dots: [...toHall, 'RecruitMainWindow BtnTen'] },
];

export async function runErrand(player: Sitting, { dots, taps = [] }: Errand): Promise<void> {
  for (const name of dots) if (!(await player.see(name)) || !showsDot(name) || !(await player.press(name))) return;
  await player.press(...taps);
}
