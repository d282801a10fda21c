import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { EFightType } from '#enums';
import { find, isVisible, text, turn } from '#testing';
import { newcomer, play, press } from '#testing/play';
import { SpineKit } from '#ui/kit/effect';
import { WindowKit } from '#ui/kit/WindowKit';
import { CommonRecordWindow } from './CommonRecordWindow';
import { recordSources } from './sources';

const player = { playerId: 7, name: '听雪', level: 40, useIcon: 1001, useFrame: 0, power: 1234567 };
const role = { roleId: 1001, level: 30, quality: 5, instanceId: 0, pos: 0 };

test('the window asks for its boss, shows each answer and replays a record', async () => {
  await play({ as: newcomer });
  const ask = vi.spyOn(dal.equipBoss, 'EquipBossRankReq').mockImplementation(() => {});
  const stored = vi.spyOn(dal.equipBoss, 'getRecordById');
  const replay = vi.spyOn(dal.battle, 'replayBattleRecordList').mockImplementation(() => {});
  const answer = async (rolelist: (typeof role)[]) => {
    stored.mockReturnValue({ records: [{ plyaerInfo: player, rolelist, recordId: '81' }] });
    dal.equipBoss.evtRankUpdate.trigger();
    await turn(0.1);
  };
  CommonRecordWindow.open({ typeStr: 'equipBoss', id: 12 });
  await turn(0.6);
  expect(ask.mock.calls).toEqual([[12]]);
  expect([isVisible('records 0'), text('CommonRecordWindow')]).toEqual([
    false,
    expect.not.stringContaining('还没有人'),
  ]);

  await answer([role, role]);
  expect(text('records 0')).toMatch(/听雪.*1234567/);
  const team = find('records 0 team');
  // The frames of gifted roles do not shine here.
  expect([team.children.length, team.getComponentsInChildren(SpineKit)]).toEqual([2, []]);
  await answer([]);
  expect(find('records 0 team').children).toEqual([]);
  await press('BtnRecord');
  expect(replay.mock.calls).toEqual([[EFightType.TYPE_RES_FIGHT, '81']]);

  WindowKit.instance.CloseView();
  stored.mockClear();
  await answer([]);
  expect(stored).not.toHaveBeenCalled();
});

test('the exorcism shows its first five records, a seat all of them', async () => {
  await play({ as: newcomer });
  const records = Array.from({ length: 8 }, (_, index) => ({
    recordId: `${index}`,
    win: true,
    playerInfo: player,
    rolelist: [role],
    hurt: 0,
  }));
  vi.spyOn(dal.fight, 'fightRecordData', 'get').mockReturnValue({
    fighttype: EFightType.EXORCISM,
    id: 0,
    records,
    info3: [],
  });
  expect(recordSources.exorcism.records().map(({ recordId }) => recordId)).toEqual(['0', '1', '2', '3', '4']);
  expect(recordSources.heavenEarth.records()).toHaveLength(8);
});
