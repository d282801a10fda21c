import { expectTypeOf, test } from 'vitest';
import { Box, prefab } from '#engine';
import { EWindowType } from '#enums';
import type { ServerListWindow } from '#features/account/login/servers/ServerListWindow';
import { ListView, ListViewItem } from '#ui/kit/list';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { WindowKit } from '#ui/kit/WindowKit';

// The type check judges these: it fails when a line that must not compile does.

test('a window is opened with the data of its class, and with nothing else', () => {
  expectTypeOf((kit: WindowKit) => {
    // @ts-expect-error: the data is missing
    kit.OpenWindow(EWindowType.SERVER_LIST);
    // @ts-expect-error: the data of another window
    kit.OpenWindow(EWindowType.SERVER_LIST, { title: '', url: '' });
    // @ts-expect-error: it takes none
    kit.OpenWindow(EWindowType.SETTING_LANGUAGE, 1);
    return kit.OpenWindow(EWindowType.SERVER_LIST, { inGame: true });
  }).returns.resolves.toEqualTypeOf<ServerListWindow | undefined>();
});

test('a list takes only the entries and cells that fit its field', () => {
  class NamedCell extends ListViewItem<{ name: string }> {}
  class OwnedCell extends ListViewItem<{ id: number }, { owner: string }> {}
  class Screen extends UIBaseWindow {
    people!: ListView<{ id: number; name: string }>;
    ids!: ListView<{ id: number }>;
    owned!: ListView<{ id: number }, { owner: string }>;
  }
  const named = prefab(NamedCell, () => <Box />);
  const owned = prefab(OwnedCell, () => <Box />);
  prefab(Screen, f => (
    <Box>
      <ListView bind={f.people} m_CellGameObject={named} />
      <ListView bind={f.owned} m_CellGameObject={owned} />
      {/* @ts-expect-error: the entries have no name */}
      <ListView bind={f.ids} m_CellGameObject={named} />
      {/* @ts-expect-error: the list tells no owner */}
      <ListView bind={f.ids} m_CellGameObject={owned} />
    </Box>
  ));
  expectTypeOf((screen: Screen) => {
    screen.ids.InitWithNum(1, [{ id: 1 }]);
    // @ts-expect-error: other entries
    screen.ids.InitWithNum(1, ['one']);
    // @ts-expect-error: the owner is missing
    screen.owned.InitWithNum(1, [{ id: 1 }]);
  }).toBeFunction();
});
