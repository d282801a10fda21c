import { glyphPicture } from '#art/glyphPicture';
import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { showEnemyIcons } from '#battle/lineUp/enemyIcons';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { FormatPower } from '#core/text/FormatCommonNum';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Button, Column, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { CommonRecordWindow } from '#ui/items/records/CommonRecordWindow';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { SuperSpineKit } from '#ui/kit/effect/SuperSpineKit';
import { ListViewItem } from '#ui/kit/list';
import { SmallButton, SmallPrimaryButton, Text, Title } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { showNpcFigure } from '../../shared/npcFigure';
import { art } from '../art';

export interface LayerOwner {
  challenge(row: tpl.ClimbTpl): void;
}

/** The boss, or else the first of the line-up. */
function keeperOf(row: tpl.ClimbTpl): number {
  const npcIds = elements(row, 'npc');
  return npcIds[row.bossIndex() - 1] || (npcIds.find(id => id > 0) ?? 0);
}

/** A layer: its keeper on a ledge, and beside it who waits there. */
export class BuZhouItem extends ListViewItem<tpl.ClimbTpl, LayerOwner> {
  ledge!: Sprite;
  keeper!: SuperSpineKit;
  infoBtn!: Button;
  ground!: Sprite;
  layerLabel!: Label;
  powerLabel!: Label;
  enemies!: Node;
  recordBtn!: MeskButton;
  challengeBtn!: MeskButton;
  stateLabel!: Label;
  clearedMark!: Node;

  override OnInitItem(rows: readonly tpl.ClimbTpl[], owner: LayerOwner): void {
    const row = rows[this._index];
    const ahead = row.layer() - dal.climb.getLayer(row.type());
    const isNext = ahead === 1;
    this.ledge.picture = art.ledge(row.type());
    this.ground.path = isNext ? piece.row.selected : piece.row.plain;
    this.layerLabel.text = LocaleFormat('buzhou_layer', row.layer());
    this.powerLabel.text = LocaleFormat('climb.power', FormatPower(row.recommendPower()));
    showEnemyIcons(this.enemies, elements(row, 'npc'), 0.48);
    this.challengeBtn.node.active = isNext;
    this.challengeBtn.grayscale = dal.climb.getWinsLeft(row.type()) <= 0;
    this.stateLabel.node.active = !isNext;
    this.stateLabel.text = LocaleFormat(ahead > 0 ? 'climb.ahead' : 'climb.cleared', ahead);
    this.clearedMark.active = ahead <= 0;
    this.keeper.mirrored = true;
    showNpcFigure(this.keeper, ahead > 0 ? keeperOf(row) : 0);

    this.challengeBtn.button.onClick = () => owner.challenge(row);
    this.recordBtn.button.onClick = () => CommonRecordWindow.open({ typeStr: 'climb', id: row.id() });
    this.infoBtn.onClick = () => WindowKit.instance.OpenWindow(EWindowType.BUZHOU_LEVEL_INFORMATION, row);
  }
}

export const layerItem = prefab(BuZhouItem, f => (
  <Box width={600} height={196}>
    <Box name="BtnInfo" width={190} height={190} left={0} add={<Button bind={f.infoBtn} />}>
      <Sprite bind={f.ledge} y={37} />
      <SuperSpineKit bind={f.keeper} floating={true} y={-38} scale={0.46} />
      <Sprite bindNode={f.clearedMark} picture={glyphPicture('flag')} width={76} height={76} y={-2} />
    </Box>
    <Column
      width={400}
      right={0}
      centerY={0}
      gap={space.tight}
      padding={[14, 22, 18, 22]}
      add={<Sprite bind={f.ground} path={piece.row.plain} />}
    >
      <Row>
        <Title name="Layer" bind={f.layerLabel} size="heading" wrap={false} />
        <Text bind={f.powerLabel} size="small" tone="soft" align="right" grow={1} />
      </Row>
      <Row bindNode={f.enemies} height={56} gap={space.tight} />
      <Row height={52}>
        <SmallButton name="BtnRecord" bind={f.recordBtn} text="#base_tips_recentRecord" />
        <Box grow={1} />
        <Text bind={f.stateLabel} size="small" tone="faint" bold={true} wrap={false} />
        <SmallPrimaryButton
          name="BtnChallenge"
          bind={f.challengeBtn}
          text="#common.btn.challenge"
          grayscaleCanClick={true}
        />
      </Row>
    </Column>
  </Box>
));
