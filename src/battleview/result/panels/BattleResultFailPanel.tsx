import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Button, Column, type Picture, prefab, Row, Sprite } from '#engine';
import { EMenuFrameTabType } from '#enums';
import { Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import type { ShownResult } from '../ShownResult';
import { Panel, Patch, ResultPanel } from './ResultPanel';

/** Two ways to grow stronger. Both begin at the roles. */
export class BattleResultFailPanel extends ResultPanel {
  private _result: ShownResult | undefined;

  updateView(result: ShownResult): void {
    this._result = result;
  }

  onClick_BtnRoleLevel(): void {
    this.goToRoles();
  }

  onClick_BtnEquip(): void {
    this.goToRoles();
  }

  private goToRoles(): void {
    this._result?.exitBattle(() => {
      // The mode's own windows would cover the tab.
      WindowKit.instance.CloseAll();
      dal.user.evtMenuCheck.trigger(EMenuFrameTabType.ROLE);
    });
  }
}

const Way = ({ name, picture, text }: { name: string; picture: Picture; text: string }) => (
  <Column
    name={name}
    width={230}
    padding={14}
    gap={space.tight}
    align="center"
    add={[<Patch />, <Button pressedScale={0.96} />]}
  >
    <Sprite picture={picture} width={84} height={84} />
    <Text text={text} tone="white" bold={true} />
  </Column>
);

export const failPanel = prefab(BattleResultFailPanel, () => (
  <Panel title="#battle_result_strengthen">
    <Row gap={space.medium}>
      <Way name="BtnRoleLevel" picture={glyphPicture('meditation', 'jade')} text="#battle_result_btn_roleLevel" />
      <Way name="BtnEquip" picture={glyphPicture('armor', 'azure')} text="#battle_result_btn_equip" />
    </Row>
  </Panel>
));
