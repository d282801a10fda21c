/*
 * Drives a list of rows with differing heights on a running engine and checks where the rows stand
 * on screen. Each test calls `show`, which builds a page, fills its list and hands back helpers
 * that measure the active rows. The tests then scroll, drag, resize or refill the list and compare
 * pixel places. Row heights follow from the ids, so the expected numbers can be worked out by
 * hand. Changes that wait for a layout need a `turn` before they can be measured.
 */
import { expect, test } from 'vitest';
import { currentReader, readAs } from '#core/following';
import { Box, Column, Component, engine, Label, prefab, whole } from '#engine';
import { expectError, startEngine, turn } from '#testing';
import { RowList } from '.';

interface Line {
  readonly id: number;
  readonly text: string;
}

class Bubble extends Component {
  label!: Label;
  /**
   * Set on each render, so that `seen` can tell which entry a reused row stands for.
   */
  line: Line | undefined;
}
const bubble = prefab(Bubble, f => (
  <Column>
    <Label bind={f.label} fontSize={20} lineHeight={30} />
  </Column>
));

class Page extends Component {
  list!: RowList<Line, Bubble>;
}
const HEIGHT = 400;
const GAP = 10;
/** Fifteen characters fit into a line. */
const page = prefab(Page, f => (
  <Box anchorX={0} anchorY={0} width={300} height={HEIGHT}>
    <RowList bind={f.list} rowPrefab={bubble} gap={GAP} {...whole} />
  </Box>
));

/** Entries with one to five lines of text each. */
const lines = (from: number, to: number): Line[] =>
  Array.from({ length: to - from }, (_, i) => ({ id: from + i, text: '道'.repeat(15 * (1 + (((from + i) * 7) % 5))) }));

/**
 * Fills the list before its page is on the stage, so the entries wait there until the list is
 * enabled and the layout has run. `sticksToEnd` has to be set before that, as it decides where the
 * list opens.
 */
async function show(entries: readonly Line[], sticksToEnd = false) {
  startEngine();
  const { node, list } = page.make();
  list.sticksToEnd = sticksToEnd;
  list.keyOf = line => line.id;
  list.onRowRender = (row, line) => {
    row.line = line;
    row.label.text = line.text;
  };
  list.show(entries);
  engine.stage.root.addChild(node);
  await turn();
  /** The rows in view, from the top down. Places are in pixels below the top of the view. */
  const seen = () =>
    node
      .getComponentsInChildren(Bubble)
      .filter(row => row.node.active)
      .map(row => {
        const { y, height } = row.node.worldBox;
        // `y` counts upwards from the bottom of the page, so it is turned round: at page height
        // 400, a row with `y` 370 and height 30 has its top at 0.
        const top = node.height - y - height;
        return { id: row.line!.id, top: Math.round(top), bottom: Math.round(top + height) };
      })
      .sort((a, b) => a.top - b.top);
  const topOf = (id: number) => seen().find(row => row.id === id)?.top;
  return { node, list, seen, topOf };
}

test('rows are as high as their texts and follow each other, on a few nodes however far it scrolls', async () => {
  const { list, seen } = await show(lines(0, 1000));
  // Ids 0, 1 and 2 give 1, 3 and 5 lines of 30 pixels, with gaps of 10 between them.
  expect(seen().slice(0, 3)).toEqual([
    { id: 0, top: 0, bottom: 30 },
    { id: 1, top: 40, bottom: 130 },
    { id: 2, top: 140, bottom: 290 },
  ]);
  for (let offset = 0; offset < 90_000; offset += 1777) {
    list.scrollView.scrollTo(0, offset, 0);
    const rows = seen();
    expect(rows[0].top).toBeLessThanOrEqual(0);
    // The view may end inside a gap, so the last row may stop up to 10 pixels short of it.
    expect(rows.at(-1)!.bottom).toBeGreaterThanOrEqual(HEIGHT - GAP);
    expect(rows.slice(1).map(({ id, top }) => [id, top])).toEqual(
      rows.slice(0, -1).map(({ id, bottom }) => [id + 1, bottom + GAP]),
    );
  }
  expect(list.scrollView.content.children.length).toBeLessThan(9);
  list.scrollToIndex(500);
  expect(seen().find(row => row.id === 500)?.top).toBe(0);
  // The index is clamped to 999, and the offset to the end of the list, so the last row lands at
  // the bottom and not at the top.
  list.scrollToIndex(5000);
  expect(seen().at(-1)).toMatchObject({ id: 999, bottom: HEIGHT });
});

test('it sticks to its end through new rows, a smaller view and a time out of sight', async () => {
  const { node, list, seen } = await show(lines(0, 2), true);
  // Both rows take 30 + 10 + 90 = 130 pixels, less than the view, so the end offset is 0.
  expect(seen()[0]).toMatchObject({ id: 0, top: 0 });
  list.show(lines(0, 50));
  expect(seen().at(-1)).toMatchObject({ id: 49, bottom: HEIGHT });
  // Narrower rows also wrap anew: the 60 characters of row 49 go from 4 lines to 6.
  node.setSize(200, 250);
  await turn();
  expect(seen().at(-1)).toMatchObject({ id: 49, bottom: 250 });
  node.active = false;
  // A hidden list just keeps these entries; they are laid out once it is enabled again.
  list.show(lines(10, 60));
  node.active = true;
  await turn();
  expect(seen().at(-1)).toMatchObject({ id: 59, bottom: 250 });
});

test('what is being read keeps its place and its row, whatever comes and goes around it', async () => {
  const { list, seen } = await show(lines(20, 70), true);
  // This takes an index, not an id: index 25 is id 45, which moves to index 45 and then to 5 in
  // the refills below.
  list.scrollToIndex(25);
  const [before, row] = [seen(), list.rowAt(25)];
  for (const entries of [lines(20, 80), lines(0, 80), lines(40, 90)]) {
    list.show(entries);
    await turn();
    expect([seen(), list.isAtEnd]).toEqual([before, false]);
  }
  expect(list.rowAt(5)).toBe(row);
  list.show(lines(200, 250));
  // No key survives, so there is no row to hold and the list starts at its beginning, even with
  // `sticksToEnd`.
  expect(seen()[0]).toMatchObject({ id: 200, top: 0 });
  list.m_Empty = <Box name="Nothing" />;
  list.show([]);
  expect([seen(), list.node.getChildByName('Nothing')!.active]).toEqual([[], true]);
  list.show(lines(0, 50));
  expect(seen().at(-1)).toMatchObject({ id: 49, bottom: HEIGHT });
  expect(list.node.getChildByName('Nothing')!.active).toBe(false);
});

test('a row that grows by itself pushes down those below it', async () => {
  const { list, topOf } = await show(lines(0, 20));
  // Two lines make 60 pixels, so row 1 moves to 70. The change comes from outside a render and is
  // picked up through the row's size event.
  list.rowAt(0)!.label.text = '道'.repeat(30);
  await turn();
  expect([topOf(0), topOf(1)]).toEqual([0, 70]);
});

test('rows follow the finger exactly into what was never measured, and a fling outlasts new rows', async () => {
  const { list, seen, topOf } = await show(lines(100, 200), true);
  const { input } = engine;
  let y = 390;
  input.touchStart(1, 150, y);
  for (let step = 0; step < 12; step++) {
    const { id, top } = seen()[0];
    y -= 60;
    input.touchMove(1, 150, y);
    // Steps 0, 4 and 8 add rows at one or both ends in mid-drag; sticking to the end is suspended
    // while the finger is down.
    if (step % 4 === 0) list.show(lines(100 - step, 201 + step));
    await turn();
    expect(topOf(id)).toBe(top + 60);
  }
  input.touchEnd(1);
  const released = seen()[0].id;
  list.show(lines(0, 220));
  await turn(3);
  // The lower bound shows that the fling went on, the upper one that the rows added above caused
  // no jump.
  expect(released - seen()[0].id).toBeGreaterThan(5);
  expect(released - seen()[0].id).toBeLessThan(25);
});

test('it glides to its very end, also when a row arrives on the way', async () => {
  const { node, list, seen } = await show(lines(0, 100));
  // As when its tab has just been selected.
  node.active = false;
  node.active = true;
  // Enabling has queued a refresh that would stop the glide. This call refreshes at once and
  // clears the due flag, so the queued one does nothing.
  list.scrollToEnd(0.3);
  await turn(0.05);
  expect([list.scrollView.isScrolling, list.isAtEnd]).toEqual([true, true]);
  await turn(0.5);
  expect(seen().at(-1)).toMatchObject({ id: 99, bottom: HEIGHT });
  list.scrollToIndex(0);
  list.scrollToEnd(0.3);
  await turn(0.05);
  // `sticksToEnd` is off here; being on the way to the end is enough to make the list follow the
  // new row.
  list.show(lines(0, 101));
  await turn(0.5);
  expect(seen().at(-1)).toMatchObject({ id: 100, bottom: HEIGHT });
});

test('a row that fails does not take the others with it', async () => {
  const { list } = await show([]);
  expectError('Row 0');
  list.onRowRender = (row, line, index) => {
    if (index === 0) throw new Error('broken');
    row.label.text = line.text;
  };
  list.show(lines(0, 3));
  // Row 2 has five lines. It is looked up by index because this renderer leaves `line` unset,
  // which `seen` relies on.
  expect(list.rowAt(2)!.node.height).toBe(150);
});

test('what its rows read counts for whoever has filled it, also when they come into view later', async () => {
  const { list } = await show([]);
  const reader = { isValid: true, onModelChange: () => {} };
  const readers = new Set<unknown>();
  list.onRowRender = () => readers.add(currentReader());
  readAs(reader, () => list.show(lines(0, 100)));
  // These rows render outside `readAs`, so they count for the reader that the list remembered from
  // `show`.
  list.scrollToIndex(50);
  await turn();
  expect([...readers]).toEqual([reader]);
});
