import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { type Label, type Node, prefab, Row, whole } from '#engine';
import { ListView } from '#ui/kit/list';
import { Inset, Text, Title } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { HEAD_TAB, type Look, lookAt, tipsOf } from './looks';
import playerHeadItem from './PlayerHeadItem';

/** The portraits or the frames, by the tab that it was made for. */
export class PlayerHeadPanel extends TabPanelComp {
  listView!: ListView<Look, number>;
  title!: Label;
  tips!: Label;

  override updateView(chosenId: number, onChoose: (id: number) => void): void {
    const { selectKey, listView } = this;
    const looks = lookAt(selectKey);
    const OnItemClick = (_cell: Node, index: number) => {
      onChoose(looks[index].id);
      listView.InitWithNum(looks.length, looks, looks[index].id);
    };
    this.title.text = Locale(selectKey === HEAD_TAB ? 'setting_game_38' : 'setting_game_40');
    this.tips.text = tipsOf(selectKey);
    listView.InitCallBackParam({ target: this, OnItemClick });
    listView.InitWithNum(looks.length, looks, chosenId);
  }
}

export default prefab(PlayerHeadPanel, f => (
  <Inset {...whole} gap={space.tight}>
    <Row padding={[0, 10, 0, 10]}>
      <Title bind={f.title} size="body" tone="gold" grow={1} />
      <Text bind={f.tips} size="tiny" tone="soft" wrap={false} />
    </Row>
    <ListView name="looks" bind={f.listView} m_CellGameObject={playerHeadItem} m_Row={5} grow={1} />
  </Inset>
));
