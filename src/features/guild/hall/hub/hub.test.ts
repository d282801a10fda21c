import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { HEGEMONY_STATUS, HEGEMONY_STATUS2 } from '#enums';
import { GetLjtInfoResp } from '#protocol/lunjiantai';
import { isVisible, text } from '#testing';
import { play, press } from '#testing/play';
import { toasts } from '#testing/popups';
import { WindowKit } from '#ui/kit/WindowKit';

const HOUR = 60 * 60 * 1000;

function showWar(status2: HEGEMONY_STATUS2, status: HEGEMONY_STATUS, left: number): string | undefined {
  Object.assign(dal.leagueHegemony, { status, status2, enrollRemain: timestampMs() + left });
  dal.leagueHegemony.eventRegisterSuccess.trigger();
  return isVisible('panel_6') ? text('panel_6').trim() : undefined;
}

test('the league war counts down to its next phase, and a small guild cannot register', async () => {
  const { REGISTERING, OPENING, END } = HEGEMONY_STATUS2;
  const { NOT_BEGIN, HAD_REGISTER } = HEGEMONY_STATUS;
  await play();
  await press('Tab_FACTION');
  expect(showWar(END, NOT_BEGIN, HOUR)).toBeUndefined();
  expect(showWar(OPENING, HAD_REGISTER, -HOUR)).toBe('战场结束倒计时');
  expect(showWar(REGISTERING, HAD_REGISTER, 25 * HOUR)).toBe('已报名，距离截止: 1天 01:00:00');
  dal.guild.myGuildInfo!.memberCount = 4;
  await press('panel_6');
  expect(toasts()).toContain('满5人');
});

test("the sword platform's notice goes by all points, its label by those of the week", async () => {
  await play();
  vi.spyOn(WindowKit.instance, 'isRegistered').mockReturnValue(true);
  await press('Tab_FACTION');
  const notices = [5000, 4999].map(boom => {
    Object.assign(dal.guild.myGuildInfo!, { boom, ljtWeekBoom: 70 });
    dal.lunjiantai.ljtInfo = Object.assign(new GetLjtInfoResp(), { state: 1 });
    dal.guild.evtGetGuildMsg.trigger(false);
    dal.lunjiantai.evtGetLjtInfoResp.trigger();
    return text('Door_swordPlatform');
  });
  expect(notices).toEqual([expect.stringMatching(/报名中.*70\/5000/s), expect.stringContaining('尚未开场')]);
});
