import { dal } from '#core/dal';
import { engine } from '#engine';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

export const exhibits: Exhibits = {
  SETTING_EXCHANGE_CODE: () => {
    Object.assign(dal.exchange, { exchangeService: { on() {}, off() {} } });
    return WindowKit.instance.OpenWindow(EWindowType.SETTING_EXCHANGE_CODE);
  },
  SETTING: () => {
    const player = { playerId: 10_000_001, useIcon: 302, useFrame: 0, level: 37 };
    const [name, serverName] = ['云中君', '青云初晓'].map(engine.translate);
    Object.defineProperty(dal.session, 'playerInfo', { value: { ...player, name, serverName } });
    return WindowKit.instance.OpenWindow(EWindowType.SETTING);
  },
};
