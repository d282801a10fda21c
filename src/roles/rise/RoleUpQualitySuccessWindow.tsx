import { space } from '#art/theme';
import { Box, Column, type Label, Nested, type Node, prefab, Row, Sprite, tween } from '#engine';
import { Celebration, Headline } from '#ui/kit/celebration';
import { ESoundType } from '#ui/kit/ESoundType';
import { playOnce } from '#ui/kit/effect';
import { Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { Rays } from '../breaks/Rays';
import { playRoleSound } from '../playRoleSound';
import type { RoleChange } from '../Role';
import { type RolePaintingSpine, rolePaintingSpine } from '../views/RolePaintingSpine';
import { art } from './art';
import { RiseEffect, STRIKE_SECONDS } from './effects';
import { type QualityName, qualityName } from './QualityName';
import { type RiseGains, riseGains } from './RiseGains';

interface RiseResult {
  readonly data: RoleChange;
  readonly closeCallBack?: () => unknown;
}

/** The new quality is pressed on like a seal, from this size. */
const STAMP = { scale: 3, seconds: 0.25 };

/** A rise as an event: the role stands dark under the bolts, then the light breaks out and tells what it has gained. */
export class RoleUpQualitySuccessWindow extends UIBaseWindow<RiseResult> {
  rays!: Node;
  portrait!: RolePaintingSpine;
  effect!: Node;
  result!: Node;
  nameLabel!: Label;
  quality!: QualityName;
  gains!: RiseGains;

  protected override onLoad(): void {
    super.onLoad();
    const { oldInfo, newInfo } = this.initData.data;
    playSound(ESoundType.POJING);
    playOnce(this.effect, RiseEffect.BREAKTHROUGH, 'zengjia');
    this.portrait.updateSpine(newInfo.id);
    this.portrait.setBlackSpine(true);
    this.nameLabel.text = newInfo.name;
    this.quality.updateView(newInfo.quality);
    // Filled from the start, so that nothing moves when it shows.
    this.gains.updateView(oldInfo, newInfo);
    this.after(STRIKE_SECONDS, () => this.reveal());
  }

  override onClose(): void {
    this.initData.closeCallBack?.();
  }

  private reveal(): void {
    const { oldInfo, newInfo } = this.initData.data;
    this.portrait.setBlackSpine(false);
    this.rays.active = true;
    this.gains.updateView(oldInfo, newInfo, true);
    this.quality.node.scale = STAMP.scale;
    tween(this.quality.node).to(STAMP.seconds, { scale: 1 }, 'quadIn').start();
    tween(this.result).to(STAMP.seconds, { opacity: 255 }).start();
    playRoleSound(newInfo.id);
  }
}

export default prefab(RoleUpQualitySuccessWindow, f => (
  <Celebration
    ground={art.summit()}
    scene={
      <Box width={0} height={0} bottom={76}>
        <Rays bindNode={f.rays} y={190} active={false} />
        <Sprite picture={art.dais()} y={-50} scale={1.15} />
        <Nested of={rolePaintingSpine} bind={f.portrait} scale={1.6} />
        <Box bindNode={f.effect} active={false} />
      </Box>
    }
  >
    <Column bindNode={f.result} gap={space.small} align="center" opacity={0}>
      <Headline text="#rise.done" />
      <Row gap={space.medium}>
        <Title bind={f.nameLabel} size="heading" tone="white" wrap={false} />
        <Nested of={qualityName} bind={f.quality} />
      </Row>
      <Nested of={riseGains} bind={f.gains} />
    </Column>
  </Celebration>
));
