import { color } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Component, type Label, Nested, type Node, prefab, Sprite, type Touch } from '#engine';
import type { LjtPosInfo } from '#protocol/lunjiantai';
import { outlined, Tag, Text } from '#ui/kit/look';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { art as duelArt } from '../../duel/art';
import { dimmedUnless, nameOf } from '../shown';
import { fieldArt } from './art';
import { placeOf, Zoom } from './places';

const BAR = { width: 104, height: 9 };
/** Of the figure, below the position's middle. */
const FEET = -34;

/** The share of all its hit points that a line-up has left. */
export function healthOf({ roles }: LjtPosInfo): number {
  const full = roles.reduce((sum, { baseHp }) => sum + baseHp, 0);
  return full === 0 ? 0 : roles.reduce((sum, { currHp }) => sum + currHp, 0) / full;
}

/** A position: its ground, and whoever holds it. */
export class LunjiantaiBattlefieldItem extends Component {
  ground!: Sprite;
  ring!: Node;
  holder!: Node;
  figure!: PlayerFigure;
  nameLabel!: Label;
  hpBar!: Sprite;
  fallen!: Node;
  pos = 0;
  isOwnSide = false;
  onTap: ((item: LunjiantaiBattlefieldItem) => void) | null = null;

  get member(): LjtPosInfo | undefined {
    return dal.lunjiantai.getInfoByPos(this.pos, this.isOwnSide);
  }

  get isEnemyStanding(): boolean {
    return !this.isOwnSide && this.member !== undefined && healthOf(this.member) > 0;
  }

  init(pos: number, isOwnSide: boolean): void {
    const side = isOwnSide ? 'left' : 'right';
    Object.assign(this, { pos, isOwnSide });
    Object.assign(this.node, { name: `Seat${pos}`, ...placeOf(pos, isOwnSide) });
    this.ground.picture = fieldArt.seat(side);
    this.hpBar.picture = duelArt.barHalf(side);
  }

  updateView(): void {
    const { member } = this;
    this.holder.active = member !== undefined;
    if (!member) return;
    const health = healthOf(member);
    this.figure.show(member.info);
    this.figure.spine.mirrored = this.node.x < 0;
    this.figure.node.opacity = dimmedUnless(health > 0);
    this.nameLabel.text = nameOf(member.info);
    this.nameLabel.color = member === dal.lunjiantai.getSelfRankInfo() ? color.goldLight : color.white;
    this.hpBar.node.width = BAR.width * health;
    this.hpBar.node.active = health > 0;
    this.fallen.active = health === 0;
  }

  protected override onLoad(): void {
    this.node.on('touchEnd', this.tap, this);
  }

  private tap({ isDrag }: Touch): void {
    if (!isDrag) this.onTap?.(this);
  }
}

/** Laid out at the size at which the field is first seen, so that its writing is sharp. */
export const battlefieldItem = prefab(LunjiantaiBattlefieldItem, f => (
  <Box width={200} height={140} scale={1 / Zoom.FIRST}>
    <Sprite bind={f.ground} y={FEET} />
    <Sprite name="Chosen" bindNode={f.ring} picture={fieldArt.chosen()} y={FEET} active={false} />
    <Box bindNode={f.holder} width={0} height={0} active={false}>
      <Nested of={playerFigure} bind={f.figure} y={FEET} scale={0.42} />
      <Sprite picture={fieldArt.groove()} width={BAR.width + 4} height={BAR.height + 4} y={FEET - 8}>
        <Sprite name="Health" bind={f.hpBar} {...BAR} left={2} />
      </Sprite>
      <Text name="Name" bind={f.nameLabel} size="small" bold={true} y={FEET - 27} {...outlined} />
      <Tag name="Fallen" bindNode={f.fallen} text="#lunjiantai.battlefield.fallen" y={4} />
    </Box>
  </Box>
));
