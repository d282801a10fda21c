import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { ErrorCode, EWindowType } from '#enums';
import type { SurveyAnswer } from '#protocol/survey';
import { sheets } from '#server/features/welfare/survey';
import { isVisible, text, turn } from '#testing';
import { ask } from '#testing/ask';
import { heldStones } from '#testing/owned';
import { logInAgain, passTime, play, press, traveller } from '#testing/play';
import { closeGains, toasts } from '#testing/popups';
import { WindowKit } from '#ui/kit/WindowKit';
import { LONGEST_ANSWER } from './rules';

const choice = (id: number, key: number): SurveyAnswer => ({ id, answerId: key, answer: [String(key)] });
const written = (id: number, words: string): SurveyAnswer => ({ id, answerId: 0, answer: [words] });

async function pressAtEnd(name: string): Promise<void> {
  WindowKit.instance.getWindow(EWindowType.ANSWER_MAIN_WINDOW)!.list.scrollToEnd();
  await turn();
  await press(name);
}

test('a survey with a revealed question and a text is paid once and gone', async () => {
  const { game, player, server } = await play();
  await press('Side_ANSWER', 'GameAnswerPopWindow 1 BtnAnswer', 'Topic1 Option3', 'Topic2 Option1');
  await pressAtEnd('Topic3 Option2');
  await pressAtEnd('BtnSubmit');
  expect(toasts()).toContain('第4题还没有回答');

  await pressAtEnd('Topic4 Answer');
  game.platform.field!.type('在添油');
  game.platform.field!.blur();
  await passTime({ days: 1 });
  expect(text('Topic4')).toContain('在添油');

  const before = heldStones();
  await pressAtEnd('BtnSubmit');
  await closeGains();
  expect([heldStones() - before, isVisible('GameAnswerMainWindow')]).toEqual([100, false]);
  const sent = [choice(1, 3), choice(2, 1), choice(3, 2), written(4, '在添油')];
  expect(server.run(() => sheets(player)[2])).toEqual(sent);

  await logInAgain();
  expect(dal.suvery.getSurveyDatas().map(({ surveyId }) => surveyId)).toEqual([1]);
  expect(await ask(() => dal.suvery.onApplyData(2, sent))).toBe(ErrorCode.REWARD_RECEIVE);
});

test('only what the visible rows show is sent', async () => {
  const { player, server } = await play();
  await press('Side_ANSWER', 'GameAnswerPopWindow 0 BtnAnswer', 'Topic1 Option3', 'Topic2 Option2', 'Topic1 Option1');
  expect([isVisible('Topic2'), isVisible('Topic1 Option3 Tick')]).toEqual([false, false]);
  await press('Topic3 Option1', 'Topic3 Option2', 'Topic3 Option3', 'Topic3 Option2');
  await pressAtEnd('BtnSubmit');
  expect(server.run(() => sheets(player)[1])).toEqual([choice(1, 1), choice(3, 1), choice(3, 3)]);
});

test('the server refuses sheets that no player could have filled in', async () => {
  await play();
  const forged = {
    unanswered: [choice(3, 1)],
    hidden: [choice(1, 1), choice(2, 1)],
    noSuchOption: [choice(1, 9)],
    twoOfOne: [choice(1, 1), choice(1, 2)],
    twice: [choice(1, 1), choice(3, 1), choice(3, 1)],
    tooLong: [choice(1, 1), written(4, '灯'.repeat(LONGEST_ANSWER + 1))],
  };
  for (const [name, answers] of Object.entries(forged))
    expect(await ask(() => dal.suvery.onApplyData(1, answers)), name).toBe(ErrorCode.ERROR_PARAMETER);
});

test('no survey is offered before the server would take its answers', async () => {
  await play({ as: traveller });
  expect(isVisible('Side_ANSWER')).toBe(false);
});
