import { roleIdeas } from '#content/battle';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';
import { CommonRecordWindow, commonRecordPre } from './CommonRecordWindow';
import type { FightRecord } from './sources';

/** Made up: none of the four modes has its server side yet. */
const records = ['云中君', '不想修仙的阿牛', '听雪', '半盏灯', '一剑霜寒十四州'].map((name, place): FightRecord => {
  const team = roleIdeas.slice(6 * place, 6 * place + 6 - (place % 3));
  return {
    player: { playerId: place + 1, name, level: 80 - place, useIcon: team[0].id, useFrame: 0, power: 1234567 >> place },
    roles: team.map(({ id }, slot) => ({ roleId: id, level: 120 - 10 * place, quality: 10 - place - (slot % 3) })),
    recordId: `${place + 1}`,
  };
});

export const exhibits: Exhibits = {
  FightRecords: async () => {
    const window = await WindowKit.instance.PushView(commonRecordPre, { typeStr: 'climb', id: 1 });
    if (window instanceof CommonRecordWindow) window.showRecords(records);
  },
};
