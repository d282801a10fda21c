import { expect, test } from 'vitest';
import { resource } from '#core/text/rewards';
import { UIRoot } from '#core/UIRoot';
import { EHeadResType as Res, WealType } from '#enums';
import { turn } from '#testing';
import { play } from '#testing/play';
import { taskRow, taskRowOfWidth } from './TaskRow';

const KINDS = [Res.COIN, Res.LING_SHI, Res.ROLEEXP, Res.FATE];

async function rowWith(rewards: number, width?: number) {
  const row = (width ? taskRowOfWidth(width) : taskRow).make();
  UIRoot.instance.normalUILayer.addChild(row.node);
  row.show({
    title: '',
    amount: 60_000,
    target: 60_000,
    status: WealType.UNFINISHED,
    rewards: KINDS.slice(0, rewards).map(kind => resource(kind, 10)),
    claim: () => {},
  });
  await turn(0.1);
  return row;
}

test('rewards are as large in every row, and the bar never lies on them', async () => {
  await play();
  for (const [rewards, width] of [[1], [3], [4], [3, 516], [4, 516]] as const) {
    const { rewards: shown, progress } = await rowWith(rewards, width);
    const icons = shown.node.children.map(({ worldBox }) => worldBox);
    expect(icons.map(icon => Math.round(icon.width))).toEqual(Array(rewards).fill(63));
    const [last, bar] = [icons[rewards - 1], progress.node.worldBox];
    expect(bar.x > last.x + last.width || bar.y > last.y + last.height).toBe(true);
  }
});

test('a long count stays within its bar', async () => {
  await play();
  const { progress } = await rowWith(1, 516);
  const { width, height } = progress.node;
  // Its ends are round.
  expect(progress.barLabel!.lines[0].width).toBeLessThanOrEqual(width - height);
});
