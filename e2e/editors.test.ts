import { readFile } from 'node:fs/promises';
import { expect, test } from 'vitest';
import type { GamePage } from './GamePage';
import { playAt } from './playExhibit';

/** Logs in at an editor's address, and gives the file that the steps end by saving. */
const edit = (kind: string, window: string, steps: (game: GamePage) => Promise<void>) =>
  playAt(`?miniGame=${kind}&editor`, async game => {
    await game.enterAs('画师');
    await game.find(window);
    // Long enough for a newcomer's gift and the guide, which must stay away.
    await game.skip(10);
    const [file] = await Promise.all([game.page.waitForEvent('download', { timeout: 0 }), steps(game)]);
    return { name: file.suggestedFilename(), level: JSON.parse(await readFile(await file.path(), 'utf8')) };
  });

async function fillIn(game: GamePage, boxes: Record<string, string>): Promise<void> {
  for (const [name, words] of Object.entries(boxes)) {
    await game.tap(name);
    await game.page.locator('input').fill(words);
    await game.page.keyboard.press('Enter');
  }
}

test('a level of the line game is opened, changed with mouse and keys, and saved', async () => {
  const { name, level } = await edit('dog', 'MiniGameDogHeadEditorWindow', async game => {
    await game.tap('BtnMenu');
    await fillIn(game, { level: '1' });
    await game.tap('Piece1');
    await game.page.keyboard.press('Backspace');
    await game.drag('Piece1', 'Area');
    await fillIn(game, { scale: '1.5' });
    await game.tap('BtnSave');
  });
  expect(name).toMatch(/^1\b/);
  expect(level.unitInfos).toMatchObject([{ id: 6 }, { id: 0, widthIndex: 6, heightIndex: 11, scale: 1.5 }, { id: 1 }]);
});

test.each([
  ['person', 'PersonRelationWindow'],
  ['personBattle', 'FormationRelationEditorWindow'],
])('a level of the puzzle "%s" is made and exported', async (kind, window) => {
  const { name, level } = await edit(kind, window, async game => {
    await fillIn(game, { 'Settings stageId': '3', 'Settings count': '2' });
    for (const name of ['Pick0', 'Pick1']) await game.tap(name);
    await game.drag('Seat1', 'Board');
    for (const name of ['arrowBtn', 'Seat0', 'Seat1']) await game.tap(name);
    await fillIn(game, { 'Line0_1 Key': 'relation.1.1' });
    for (const name of ['ValueBtn', 'Seat0']) await game.tap(name);
    await fillIn(game, { 'Values main': '1', 'Values icon': '1039' });
    await game.tap('Seat1');
    await fillIn(game, { 'Values icon': '1010' });
    await game.tap('exportBtn');
  });
  expect(name).toMatch(/^stage3\b/);
  expect(level).toMatchObject({
    pointData: [
      { icon: 1039, main: true, linePoint: [1] },
      { icon: 1010, main: false },
    ],
    lineConfigDatas: [{ str: 'relation.1.1' }],
  });
});
