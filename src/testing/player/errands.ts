import { isVisible } from '../hands';
import { showsDot } from './eyes';
import { rise } from './rise';
import type { Sitting } from './Sitting';

/**
 * Something to do between two fights, such as emptying the chest. Begins on any tab of the main screen, and may leave
 * its windows open.
 */
export type Errand = (player: Sitting) => Promise<void>;

/** Taps the buttons `dots` in turn, and then `taps`. Ends at the first of `dots` that shows no dot. */
const followDots =
  (dots: readonly string[], ...taps: string[]): Errand =>
  async player => {
    if (!isVisible(dots[0])) await player.press('Tab_LI_LIAN');
    if (!showsDot(dots[0])) return;
    for (const name of dots) if (!(await player.see(name)) || !showsDot(name) || !(await player.press(name))) return;
    await player.press(...taps);
  };

const emptyChest: Errand = async player => {
  if (!isVisible('BtnIdle')) await player.press('Tab_LI_LIAN');
  await player.press('BtnIdle', 'HangUpMainWindow drawBtn');
};

/** Leaves the mountain's window open: there the player climbs for as long as it goes well. */
export const climb: Errand = async player => {
  await player.press('Tab_XIU_XING', 'Unit_BU_ZHOU');
};

/** Reads every book of the codex that waits. */
const readBooks: Errand = async player => {
  if (!(await player.press('Tab_ROLE')) || !showsDot('RoleWindow TabItem2')) return;
  await player.press('RoleWindow TabItem2');
  if ((await player.see('BtnPending')) && !isVisible('Pending 0')) await player.press('BtnPending');
  const book = ['Pending 0', 'RoleBooksUpLevelWindow BtnUp', 'RoleBooksUpLevelWindow BtnClose'];
  while (isVisible(book[0]) && (await player.press(...book)));
  await player.press('RoleWindow TabItem1');
};

const toHall = ['Tab_DONG_TIAN', 'Unit_ZHAO_MU'];

/** What the player knows to do about dots and chests. A feature adds its own. */
export const errands: readonly Errand[] = [
  followDots(['Side_MAIL'], 'MailWindow BtnOneKeyGet'),
  followDots(['Side_FRIEND'], 'BtnGetAndSend', 'FriendMainWindow TabItem2', 'BtnAgreeAll'),
  followDots(['Side_SIGNIN'], 'BtnDoSign'),
  followDots(['Side_MISSION'], 'MissionNewWindow BtnAll'),
  followDots(['BtnFastIdle'], 'FastHangUpMainWindow speedBtn'),
  followDots(['Side_SHANGHANG', 'ShangHangMainWindow TabItem4'], 'ShangHangTimePanel 0 BtnBuy'),
  followDots(['Side_YC_GIFTS'], 'DailyGiftPanel Packs 0 BtnBuy'),
  emptyChest,
  followDots([...toHall, 'RecruitMainWindow BtnHalf']),
  followDots([...toHall, 'RecruitMainWindow BtnTen']),
  rise,
  readBooks,
];
