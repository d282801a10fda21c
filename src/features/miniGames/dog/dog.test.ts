import { expect, test } from 'vitest';
import { dogLevels } from '#content/miniGames/dogLevels';
import { isDisconnected } from '#core/following';
import { engine } from '#engine';
import { LineCollider } from '#engine/physics';
import { EWindowType } from '#enums';
import { find, isVisible, text, turn } from '#testing';
import { fillIn } from '#testing/fillIn';
import { open, play, press } from '#testing/play';
import { until } from '#testing/until';
import { ProgressBarComp } from '#ui/kit/widgets';
import { enterStage, shipLevel, untilResult } from '../testing';
import { type DogLevel, gridRecord } from './level';
import { drawLine, type Line, longestLine, solutions } from './testing/solutions';

const USELESS: Line = [600, 200, 600, 100];

async function isWonBy(line: Line): Promise<boolean> {
  drawLine(line);
  await untilResult();
  return isVisible('WinPanel');
}

test.each(dogLevels.map(({ level }) => level))('level %i is lost by a useless line and won by a good one', async id => {
  await play();
  await enterStage(id);
  expect(await isWonBy(USELESS)).toBe(false);
  await press('BtnRetry');
  expect(await isWonBy(solutions[id - 1])).toBe(true);
});

test.each([
  ['a lid on the head', 1, [240, 515, 360, 515]],
  ['a wall towards the hive', 1, [200, 408, 200, 560]],
  ['a roof over a dog that falls', 7, [220, 480, 220, 630, 380, 630, 380, 480]],
])('%s does not do', async (_, id, line) => {
  await play();
  await enterStage(id);
  expect(await isWonBy(line)).toBe(false);
});

test('a tap starts nothing; the line stops at a dog, ends with the ink, and there is only one', async () => {
  await play();
  await enterStage(14);
  const points = () => find('Area Line').getComponent(LineCollider)?.points ?? [];
  drawLine([100, 600]);
  await turn(2);
  expect([points(), isVisible('Bee'), text('Time')]).toEqual([[], false, '10']);

  drawLine([300, 600, 300, 200]);
  drawLine([100, 600, 500, 600]);
  expect(points().at(-1)).toMatchObject({ x: expect.closeTo(300), y: expect.closeTo(460) });
  await untilResult();
  await press('BtnRetry');
  drawLine([50, 600, 600, 600, 600, 650, 50, 650, 50, 700, 600, 700]);
  expect(points()).toHaveLength(71);
  await untilResult();
  await press('BtnRetry');
  expect(await isWonBy(longestLine)).toBe(true);
});

test('a thumb that comes down after the finger, and before that one moves, does not keep it from drawing', async () => {
  await play();
  await enterStage(1);
  const [x, y] = solutions[0];
  const from = find('Area').toWorld({ x, y });
  engine.input.touchStart(1, from.x, from.y);
  const rest = find('Area').toWorld({ x: 20, y: 120 });
  engine.input.touchStart(2, rest.x, rest.y);
  engine.input.touchMove(1, from.x, from.y + 60);
  engine.input.touchEnd(1);
  expect(find('Area Line').getComponent(LineCollider)?.points.length).toBeGreaterThan(1);
});

test('a line that is half drawn when the connection breaks goes, and is drawn anew', async () => {
  const { server } = await play();
  await enterStage(1);
  const [x, y] = solutions[0];
  const from = find('Area').toWorld({ x, y });
  engine.input.touchStart(1, from.x, from.y);
  engine.input.touchMove(1, from.x, from.y + 60);
  const ink = () => find('Ink').getComponent(ProgressBarComp)!.progress;
  expect(ink()).toBeLessThan(100);
  server.cutConnections();
  await until(isDisconnected);
  await until(() => !isDisconnected());
  expect([isVisible('Hint'), ink()]).toEqual([true, 100]);
  expect(await isWonBy(solutions[0])).toBe(true);
});

test('the editor opens a level as it is, and the game plays what it saves', async () => {
  const { game } = await play();
  const { platform } = game;
  const saved = (): DogLevel => JSON.parse(platform.downloads.at(-1)!.text);
  await open(EWindowType.MINI_GAME_DOG_EDITOR);
  await press('BtnMenu');
  await fillIn({ level: '9' });
  await press('BtnSave');
  expect(platform.downloads).toEqual([{ name: '9', type: 'application/json', text: JSON.stringify(dogLevels[8]) }]);

  await fillIn({ level: '99' });
  await fillIn({ bees: '0' });
  // Two slabs on one point stay two, and the dog stands beside them in the air.
  for (const id of [3, 3, 0]) {
    await press(`Menu ${id}`);
    drawLine(id === 3 ? [20, 20, 110, 290] : [20, 20, 400, 400]);
    await press('BtnMenu');
  }
  drawLine([150, 320]);
  await turn();
  await fillIn({ scale: '0.1' });
  await press('Flip', 'BtnSave');
  const [slab, dog] = [gridRecord(2, 6, 3), gridRecord(8, 8, 0)];
  expect(saved().unitInfos).toEqual([slab, { ...slab, isFlip: true }, dog]);
  engine.input.keyDown(' ');
  await press('BtnSave');
  expect(saved().unitInfos).toEqual([slab, dog, { ...slab, isFlip: true }]);
  drawLine([150, 320]);
  engine.input.keyDown('Backspace');
  await press('BtnSave', 'BtnClose');
  expect(saved()).toMatchObject({ bgIndex: 0, beeCount: 0, unitInfos: [slab, dog] });

  shipLevel('MiniGame/DogHead/Data/1', saved());
  await enterStage(1);
  expect(find('Dog').position).toEqual({ x: 400, y: 400 });
  // Without a bee, only its fall can lose the level.
  expect(await isWonBy(USELESS)).toBe(false);
});

test('work in the editor survives its first number and a look into the box, but not another number', async () => {
  await play();
  await open(EWindowType.MINI_GAME_DOG_EDITOR);
  await press('BtnMenu', 'Menu 3');
  await fillIn({ level: '15' });
  await fillIn({ level: '15' });
  await press('Piece0');
  expect(isVisible('Piece0 Selected')).toBe(true);
  await press('BtnMenu');
  await fillIn({ level: '16' });
  expect(isVisible('Piece0')).toBe(false);
});
