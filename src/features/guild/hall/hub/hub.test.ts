import { expect, test } from 'vitest';
import { fieldStrongest } from '#battle/lineUp/stagings';
import { stageId } from '#content/ids';
import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { HOUR, SECOND } from '#core/time/units';
import { EFormationType, HEGEMONY_STATUS, HEGEMONY_STATUS2, ENoviceStepType as Step } from '#enums';
import { GetLjtInfoResp } from '#protocol/lunjiantai';
import { charter, ownGuild } from '#server/features/guild/hall/guilds';
import { isVisible, tap, text, turn } from '#testing';
import { ask } from '#testing/ask';
import { hasDot } from '#testing/hasDot';
import { passTime, play, press } from '#testing/play';
import { closeGains, toasts, touchBeside } from '#testing/popups';
import { until } from '#testing/until';
import { playWithout } from '#ui/guide/testing';
import { EnrollType } from '../../lunjiantai/rules';
import { openCardOf } from '../testing';

async function showWar(status2: HEGEMONY_STATUS2, status: HEGEMONY_STATUS, left: number): Promise<string | undefined> {
  Object.assign(dal.leagueHegemony, { status, status2, enrollRemain: timestampMs() + left + SECOND / 2 });
  dal.leagueHegemony.eventRegisterSuccess.trigger();
  await turn();
  return isVisible('panel_6') ? text('panel_6').trim() : undefined;
}

test('the league war counts down to its next phase, and a small guild cannot register', async () => {
  const { REGISTERING, OPENING, END } = HEGEMONY_STATUS2;
  const { NOT_BEGIN, HAD_REGISTER } = HEGEMONY_STATUS;
  await play();
  await press('Tab_FACTION');
  expect(await showWar(END, NOT_BEGIN, HOUR)).toBeUndefined();
  expect(await showWar(OPENING, HAD_REGISTER, -HOUR)).toBe('战场结束倒计时');
  expect(await showWar(REGISTERING, HAD_REGISTER, 25 * HOUR)).toBe('已报名，距离截止： 1天 01:00:00');
  await showWar(REGISTERING, NOT_BEGIN, HOUR);
  dal.guild.myGuildInfo!.memberCount = 4;
  await press('panel_6');
  expect(toasts()).toContain('满5人');
});

test("the sword platform's notice goes by all points, its label by those that let the guild in", async () => {
  await play();
  await press('Tab_FACTION');
  expect(text('Door_swordPlatform')).toContain(`${dal.guild.myGuildInfo!.boom}/2000`);
  const notices: string[] = [];
  for (const boom of [2000, 1999]) {
    Object.assign(dal.guild.myGuildInfo!, { boom, ljtWeekBoom: 70 });
    dal.lunjiantai.ljtInfo = Object.assign(new GetLjtInfoResp(), { state: 1 });
    dal.guild.evtGetGuildMsg.trigger(false);
    dal.lunjiantai.evtGetLjtInfoResp.trigger();
    await turn();
    notices.push(text('Door_swordPlatform'));
  }
  expect(notices).toEqual([expect.stringMatching(/报名中.*70\/2000/s), expect.stringContaining('尚未开场')]);
});

test('a guild with an opponent stays on the sword platform when it spends its points', async () => {
  await play({ prepare: player => Object.assign(charter(ownGuild(player)), { boom: 2000 }) });
  await press('Tab_FACTION', 'Door_kunLun BtnDoor', 'KunLunWindow BtnFight', 'KunLunOpenTipsWindow BtnOK');
  await press('KunLunWindow BtnClose');
  expect(dal.guild.myGuildInfo!.boom).toBeLessThan(2000);
  expect(text('Door_swordPlatform')).toContain('报名中');
  await press('Door_swordPlatform BtnDoor');
  expect(text('LunjiantaiMainWindow Tips')).toContain('布好守阵');
});

test('doors call to what is done in time: the enrolment, and the daily sign-in', async () => {
  await play({ prepare: player => fieldStrongest(player, EFormationType.LUNJIANTAI_DEFENCE) });
  await press('Tab_FACTION');
  const calls = () => ['Door_swordPlatform', 'Door_league', 'Door_hall'].map(hasDot);
  expect(calls()).toEqual([true, true, false]);
  await ask(() => dal.lunjiantai.EnrollReq(EnrollType.ENROL));
  await ask(() => dal.guild.guildSignReq());
  await closeGains();
  expect(calls()).toEqual([false, false, false]);
  await passTime({ days: 1 });
  expect(calls()).toEqual([false, true, false]);
});

test('the guide leads to the list, greets the new member in the hub, and lets him go on', async () => {
  const steps = [Step.FUNCTION_GUILD_START, Step.FUNCTION_GUILD1, Step.FUNCTION_GUILD2];
  const isShown = (step: Step) => dal.guide.getShowNoviceStepTypeList().some(shown => shown.step === step);
  await playWithout(steps, { stage: stageId(3, 10), hasEndedGuide: true });
  await until(() => isShown(Step.FUNCTION_GUILD1));
  await until(
    () => isVisible('ZongMenListWindow'),
    () => tap('Tab_FACTION'),
  );
  await openCardOf('漏雨堂');
  await press('BtnJoin');
  await until(() => isShown(Step.FUNCTION_GUILD2));
  await until(() => !isShown(Step.FUNCTION_GUILD2), touchBeside);
  await press('Door_hall BtnDoor');
  expect(text('HallHead')).toContain('漏雨堂');
});
