import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { EFightType, EFormationType, EViewOthersType, EWindowType } from '#enums';
import { guildNameOf } from '#server/features/guild/hall/guilds';
import { fightOut, lineUp } from '#server/fights';
import { cardOf } from '#server/people/cards';
import { computerRunId } from '#server/people/ids';
import { StageUsersEnum } from '#stage/StageMap';
import { find, isVisible, tap, text, turn } from '#testing';
import { newcomer, play, press, veteran } from '#testing/play';
import { WindowKit } from '#ui/kit/WindowKit';
import { openPlayerCard } from '#ui/people/openPlayerCard';

const CARD = 'ViewOthersWindow';

async function show(playerId: number, viewType?: EViewOthersType): Promise<void> {
  openPlayerCard(playerId, viewType);
  await turn(1);
}

test('the card of somebody at a stage shows the roles that a fight against them fields', async () => {
  const { server, player } = await play();
  const user = dal.stageMap.getStageUsersDataMap(StageUsersEnum.ALL)!.find(one => one.stageId === veteran.stage)!;
  await press('Stage5 BtnHeads', 'Users 0', 'Lower BtnHead');
  const other = server.player(user.playerId)!;
  const stage = dal.tploader.stageDataTpl.getStageDataTpl(user.stageId)!.stagename()!;
  const guild = guildNameOf(other) || '暂无宗门';
  for (const part of [user.name, String(cardOf(other).power), stage, guild]) expect(text(CARD)).toContain(part);

  const [own, enemy] = [player, other].map(one => lineUp(one, EFormationType.MAIN));
  const { waves } = server.run(() => fightOut(server, EFightType.PVP, [{ own, enemy }]));
  const fielded = waves[0].planned.begin.rolelist.slice(-6);
  const { roles } = dal.general.queryData!;
  expect(roles).toMatchObject(fielded.map(({ roleId, level, quality, power }) => ({ roleId, level, quality, power })));
  expect(roles.map(({ equips }) => equips.length)).toEqual([4, 4, 4, 4, 4, 4]);

  await press(`${CARD} 1 BtnRole`);
  const name = dal.tploader.desTpl.getDesc(dal.tploader.roleTpl.getRoleTpl(roles[1].roleId)!.name());
  expect(text(WindowKit.instance.getWindow(EWindowType.ROLE_INFO)!.node)).toContain(name);
});

test('an unknown player opens nothing and leaves no mask; a card without roles says so, in either layout', async () => {
  const { player } = await play({ as: newcomer });
  await show(computerRunId(99, 0));
  expect([isVisible(CARD), UIRoot.instance.isLoading]).toEqual([false, false]);

  await show(player.id, EViewOthersType.GodFight);
  for (const part of ['证道阵容', '独自赶路', '在线']) expect(text(CARD)).toContain(part);
  expect(text(CARD)).not.toContain('出战阵容');
});

test('asked for twice it opens once, and a line that is cut meanwhile leaves no mask', async () => {
  const { server } = await play({ as: newcomer });
  const other = computerRunId(1, 1);
  openPlayerCard(other);
  await show(other);
  await press(`${CARD} BtnClose`);
  expect([isVisible(CARD), UIRoot.instance.isLoading]).toEqual([false, false]);

  server.switches.delay = 500;
  openPlayerCard(other);
  server.cutConnections();
  await turn(10);
  expect([isVisible(CARD), UIRoot.instance.isLoading]).toEqual([false, false]);
  await show(other);
  await turn(1);
  expect(text(CARD)).toContain(cardOf(server.player(other)!).name);
});

test('a role of whom no more is known than how far it has come opens no details', async () => {
  const { server } = await play();
  const id = computerRunId(1, 1);
  const { slots } = server.run(() => lineUp(server.player(id)!, EFormationType.MAIN));
  const known = slots.find(one => one !== undefined)!.roleId;
  const unknown = [1010, 1019, 1039, 1022, 1031, 1002, 1012].find(one => !slots.some(slot => slot?.roleId === one))!;
  const roles = [unknown, known].map(roleId => ({ pos: 0, roleId, level: 50, quality: 5, instanceId: 0 }));
  openPlayerCard(id, EViewOthersType.GodFight, [{ type: EFormationType.MAIN, power: 0, roles } as never]);
  await turn(1);
  const opens = async (cell: number) => {
    tap(find(`${CARD} ${cell} BtnRole`));
    await turn(1);
    return WindowKit.instance.getWindow(EWindowType.ROLE_INFO) !== undefined;
  };
  expect([await opens(0), await opens(1)]).toEqual([false, true]);
});
