import { dal } from '#core/dal';
import { Column, type Label, Nested, prefab, type Ref, Row, Sprite } from '#engine';
import { Popup, Text, Title } from '#ui/kit/look';
import type { MessageGodFightResultWindow } from '#ui/kit/queue';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { type Entrant, entrantColumn } from '../Entrant';

/** The backed player has won. */
export class GodFightGuessSuccessWindow extends UIBaseWindow<MessageGodFightResultWindow | undefined> {
  player!: Entrant;
  rightlbl!: Label;
  allRightlbl!: Label;

  protected override initView(): void {
    const { info, continueCount = 0, sumCount = 0 } = dal.godFight.godFightGuessPopInfo?.count ?? {};
    this.player.setData(info);
    this.rightlbl.text = String(continueCount);
    this.allRightlbl.text = String(sumCount);
  }
}

const Count = ({ name, bind, caption }: { name: string; bind: Ref<Label>; caption: string }) => (
  <Column align="center">
    <Title name={name} bind={bind} tone="cinnabar" />
    <Text text={caption} size="small" tone="soft" />
  </Column>
);

export default prefab(GodFightGuessSuccessWindow, f => (
  <Popup title="#godFight.success">
    <Sprite picture={art.poster()} width={480} height={300}>
      <Sprite picture={art.halo()} width={260} height={260} y={10} />
      <Nested of={entrantColumn} bind={f.player} />
    </Sprite>
    <Row gap={100} justify="center">
      <Count name="Streak" bind={f.rightlbl} caption="#godFight.streak" />
      <Count name="Total" bind={f.allRightlbl} caption="#godFight.total" />
    </Row>
    <Text text="#godFight.successTips" size="small" tone="soft" align="center" />
  </Popup>
));
