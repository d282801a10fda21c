import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { EFunctionOpenId, EWindowType } from '#enums';
import { text, turn } from '#testing';
import { newcomer, open, play, press } from '#testing/play';
import { deviceSkip, isSkipped, listedSkip, playerSkip, type SkipOptions, skipSwitch } from './SkipSwitch';

async function shown(options: SkipOptions) {
  const skip = skipSwitch.make();
  UIRoot.instance.normalUILayer.addChild(skip.node);
  skip.setUp(options);
  await turn();
  return skip;
}

test('the switch remembers its state under the player’s key', async () => {
  await play();
  const choice = playerSkip('exorcism_skipBattle_');
  await shown({ choice });
  await press('ToggelComp');
  expect(UserDefault.getBooleanForKey(`exorcism_skipBattle_${dal.session.playerInfo?.playerId}`)).toBe(true);
  expect((await shown({ choice })).isOn).toBe(true);
});

test('while its function is closed it is faded, snaps back and says why', async () => {
  await play({ as: newcomer });
  const choice = deviceSkip('demonSkip');
  // Another player of this device has ticked it.
  choice.set(true);
  const skip = await shown({ choice, functionId: EFunctionOpenId.TRIPLE_SPEED });
  expect(skip.node.opacity).toBeLessThan(255);
  await press('ToggelComp');
  expect([skip.isOn, choice.get()]).toEqual([false, false]);
  expect(text(engine.stage.root)).toMatch(/通关[^通]+后开启/);
});

test('the switch of the settings ticks every box, but one that is unticked by hand, and takes its own ticks back', async () => {
  await play();
  const boxes = [deviceSkip('demonSkip'), listedSkip('skippers'), playerSkip('own_')].map(choice => ({
    choice,
    functionId: EFunctionOpenId.TRIPLE_SPEED,
  }));
  boxes[2].choice.set(true);
  const states = () => boxes.map(({ choice, functionId }) => isSkipped(choice, functionId));
  const turnSwitch = async () => {
    await open(EWindowType.SETTING_MAIN);
    await press('BtnSkip', 'SettingMainWindow BtnClose');
  };
  await turnSwitch();
  expect(states()).toEqual([true, true, true]);
  const skip = await shown(boxes[0]);
  expect(skip.isOn).toBe(true);
  await press('ToggelComp');
  skip.setUp(boxes[0]);
  expect([skip.isOn, ...states()]).toEqual([false, false, true, true]);
  await turnSwitch();
  expect(states()).toEqual([false, false, true]);
  await turnSwitch();
  expect(states()).toEqual([true, true, true]);
});

test('a list of players keeps the others, and drops what is no id', async () => {
  await play();
  const choice = listedSkip('skippers');
  UserDefault.setStringForKey('skippers', '[7,"x",7,8]');
  choice.set(true);
  expect(UserDefault.getObjectForKey('skippers')).toEqual([7, 8, dal.session.playerInfo?.playerId]);
  expect(choice.get()).toBe(true);
  choice.set(false);
  expect(UserDefault.getObjectForKey('skippers')).toEqual([7, 8]);
  UserDefault.setStringForKey('skippers', '{"a":1}');
  expect(choice.get()).toBe(false);
});
