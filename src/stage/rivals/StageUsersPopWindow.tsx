import { glyphPicture } from '#art/glyphPicture';
import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Column, Fill, type Label, Nested, type Node, prefab, RichText, Sprite } from '#engine';
import { Shade, SignButton, Text, TitleBoard } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { AutoClose } from '#ui/kit/widgets/AutoClose';
import { ownStrongest, strongest } from '../views/strongest';
import { lowerSide, type Rival, type RivalSide, upperSide } from './RivalSide';

const MAIN_ROLES = 2;

/** The player who was last asked for, and the own one. */
function rivals(): { other: Rival; own: Rival } | undefined {
  const { info, roles = [] } = dal.general.queryData ?? {};
  const player = dal.session.playerInfo;
  if (!info || !player) return undefined;
  const ownRoles = ownStrongest(MAIN_ROLES).map(({ id, level, quality, power }) => ({
    roleId: id,
    level,
    quality,
    power,
  }));
  return {
    other: { player: info, stageId: info.stageId, title: 'enemy.main.power', roles: strongest(roles, MAIN_ROLES) },
    own: { player, stageId: dal.fight.stageId, title: 'my.main.power', roles: ownRoles },
  };
}

/**
 * Sets another player beside the own one. With true as open data the two are only compared; with false they change
 * places, and the window tells what has brought the other so far.
 */
export class StageUsersPopWindow extends UIBaseWindow<boolean> {
  targetBigName!: Label;
  upper!: RivalSide;
  lower!: RivalSide;
  winPart!: Node;
  beyondName!: Label;
  beyondTips!: RichText;

  protected override onLoad(): void {
    super.onLoad();
    const both = rivals();
    if (!both) return;
    const { other, own } = both;
    const isComparison = this.initData;
    this.targetBigName.text = other.player.name;
    this.upper.show(isComparison ? other : own);
    this.lower.show(isComparison ? own : other);
    this.winPart.active = isComparison;
    if (!isComparison) this.showBeyond(other);
  }

  private showBeyond({ player, roles: [best] }: Rival): void {
    this.beyondName.node.active = true;
    this.beyondName.text = LocaleFormat('stage.beyond.me', player.name);
    const row = best && dal.tploader.roleTpl.getRoleTpl(best.roleId);
    if (!row) return;
    this.beyondTips.node.active = true;
    this.beyondTips.text = LocaleFormat('stage.beyond.tips', LocaleDesc(row.name()), player.name);
  }
}

export default prefab(StageUsersPopWindow, f => (
  <Fill>
    <Shade shapes={[{ kind: 'box', fill: color.nightDeep, fillOpacity: 0.94 }]} add={<AutoClose />} />
    <Column centerX={0} centerY={0} width={640} gap={space.small} align="center">
      <TitleBoard bindTitle={f.targetBigName} width={340} />
      <Text bind={f.beyondName} tone="white" active={false} />
      <Column gap={space.large}>
        <Nested of={upperSide} name="Upper" bind={f.upper} />
        <Nested of={lowerSide} name="Lower" bind={f.lower} />
        <Sprite
          bindNode={f.winPart}
          picture={glyphPicture('crossedSwords')}
          width={84}
          floating={true}
          centerX={0}
          centerY={0}
        />
      </Column>
      <RichText
        name="Tips"
        bind={f.beyondTips}
        width={560}
        fontSize={textSize.body}
        color={color.paper}
        align="center"
        active={false}
      />
      <SignButton sign="close" name="BtnClose" />
    </Column>
  </Fill>
));
