import { expect, test } from 'vitest';
import { frameNamed } from '#content/items/frames';
import { lastStage } from '#content/stage/pace';
import { world } from '#content/world';
import { buildSettings } from '#core/settings/buildSettings';
import { ERankType, ETopRankTaskType as Kind } from '#enums';
import { openPlayer } from '#server/accounts';
import { depths } from '#server/features/towers/returnRuins/depths';
import { seasons } from '#server/features/towers/returnRuins/state';
import { DAY, HOUR } from '#server/frame/days';
import type { GameServer } from '#server/frame/GameServer';
import type { Player } from '#server/frame/Player';
import { ownFrames } from '#server/owned/heads';
import { advance } from '#server/progress/advance';
import { veteran } from '#server/progress/Progress';
import { campaignList } from '#server/ranks/lists';
import { startServer } from '#server/testing/startServer';
import { hallTasks } from './hall';

const { CAMPAIGN, RETURN_RUINS } = ERankType;
/** No computer-run player gets there. */
const DEEPEST = 1000;

function join(server: GameServer, accountId: string): Player {
  return server.run(() => {
    const { player } = openPlayer(server, { accountId, validateCode: buildSettings.developmentCode, serverId: 1 });
    advance(player, veteran);
    return player;
  });
}

/** Whether the player has been first in a list at some nine o'clock. */
function wasFirst(player: Player, type: ERankType): boolean {
  const { server } = player;
  const rows = server.content.topRankTaskTpl.getTopRankTplByConditions(Kind.PLACE);
  const id = rows.find(row => row.target() === 1 && Number(row.condition()) === type)!.id();
  return server.run(() => hallTasks.tasks(player).find(task => task.id === id)!.amount === 1);
}

test("on the first morning of the ruins' season nobody is first, since half the leaders' depth would do", () => {
  const server = startServer(world);
  const player = join(server, '早起');
  const hasFrame = () => server.run(() => ownFrames(player).some(({ id }) => id === frameNamed('沉底')));
  server.calendar.moveAhead(server.run(() => seasons.current(player)!.end) - server.now() + HOUR);
  server.run(() => depths.feed(player, player.id, DEEPEST));
  server.calendar.moveAhead(9 * HOUR);
  expect([wasFirst(player, RETURN_RUINS), hasFrame()]).toEqual([false, false]);
  server.calendar.moveAhead(DAY);
  expect([wasFirst(player, RETURN_RUINS), hasFrame()]).toEqual([true, true]);
});

test('who draws level with a person was first, too, but not who draws level with a computer-run player', () => {
  const server = startServer(world);
  const [first, second] = [join(server, '先到'), join(server, '后到')];
  const reach = (player: Player, stage: number) => {
    server.run(() => campaignList.feed(player, player.id, stage));
    server.calendar.moveAhead(DAY);
  };
  const [leader] = server.run(() => campaignList.scores(first).filter(({ id }) => id !== first.id && id !== second.id));
  reach(first, leader.value);
  expect(wasFirst(first, CAMPAIGN)).toBe(false);
  reach(first, lastStage);
  reach(second, lastStage);
  expect([wasFirst(first, CAMPAIGN), wasFirst(second, CAMPAIGN)]).toEqual([true, true]);
});
