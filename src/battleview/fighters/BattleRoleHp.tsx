import { color } from '#art/theme';
import type { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import { PathConfig } from '#core/PathConfig';
import {
  Component,
  clamp,
  type Fields,
  Label,
  type Node,
  type Props,
  prefab,
  Sprite,
  stopTweens,
  tween,
} from '#engine';
import { art } from '../art';
import { Point } from '../Point';
import { speedNum } from '../scene/Waits';

const TINT = { own: 0x6fd66a, enemy: 0xf0553f, lost: 0xfff0c8, shield: 0xd8f4ff, anger: 0x58b4f0, ready: 0xffd23c };
/** The last of a boss's bars has the first colour. */
const SEGMENTS = [TINT.enemy, 0xf59a32, 0xb56be0, 0x4c9be8, 0x3fc0a0];
const TRAIL = { delay: 0.35, seconds: 0.45 };

/** Hit points with what was just lost trailing behind, the shield above them, anger below. */
export class BattleRoleHp extends Component {
  hpProgress!: Sprite;
  hpChangeProgress!: Node;
  shieldProgress!: Node;
  angerProgress!: Sprite;
  campIcon!: Sprite;
  levelLabel!: Label;
  buffLayout!: Node;
  protected _roleInfo!: BattleRoleInfo;
  private readonly _trail = { share: 0 };

  initView(roleInfo: BattleRoleInfo): void {
    this._roleInfo = roleInfo;
    this.campIcon.path = PathConfig.Img_campIcon.setValues(roleInfo.camp);
    this.levelLabel.text = String(roleInfo.level);
    this.hpProgress.tint = roleInfo.isSelf ? TINT.own : TINT.enemy;
    this.updateHp();
    this.updateAnger();
  }

  updateHp(): void {
    const { hp, maxHp, shieldNum } = this._roleInfo;
    const { _trail: trail } = this;
    const share = hp / maxHp;
    const draw = () => this.drawHp(share, trail.share);
    const from = Math.max(trail.share, share);
    this.shieldProgress.scaleX = clamp(shieldNum / maxHp, 0, 1);
    trail.share = from;
    draw();
    stopTweens(this);
    if (from === share) return;
    tween(this)
      .delay(TRAIL.delay / speedNum())
      .run(TRAIL.seconds / speedNum(), done => {
        trail.share = from + (share - from) * done;
        draw();
      })
      .start();
  }

  updateAnger(): void {
    const { anger, maxAnger, costAnger } = this._roleInfo;
    this.angerProgress.node.scaleX = maxAnger > 0 ? anger / maxAnger : 0;
    this.angerProgress.tint = anger >= costAnger ? TINT.ready : TINT.anger;
  }

  protected drawHp(share: number, trail: number): void {
    this.hpProgress.node.scaleX = clamp(share, 0, 1);
    this.hpChangeProgress.scaleX = clamp(trail, 0, 1);
  }
}

/** Several bars, one behind the other, each in its own colour. */
export class BattleRoleBossHp extends BattleRoleHp {
  baseHpBar!: Sprite;
  barNumLabel!: Label;

  protected override drawHp(share: number, trail: number): void {
    const { lifebarNum } = this._roleInfo;
    const left = Math.ceil(share * lifebarNum);
    const behind = Math.max(left - 1, 0);
    super.drawHp(share * lifebarNum - behind, trail * lifebarNum - behind);
    this.hpProgress.tint = SEGMENTS[behind % SEGMENTS.length];
    this.baseHpBar.node.active = behind > 0;
    if (behind > 0) this.baseHpBar.tint = SEGMENTS[(behind - 1) % SEGMENTS.length];
    this.barNumLabel.text = left > 1 ? `×${left}` : '';
  }
}

const Small = (props: Props<Label>) => (
  <Label
    fontSize={13}
    bold={true}
    color={color.white}
    outlineColor={color.ink}
    outlineWidth={2}
    wrap={false}
    {...props}
  />
);

const Filling = ({ width, ...props }: Props<Sprite> & { width: number }) => (
  <Sprite picture={art.fill()} anchorX={0} x={-width / 2} width={width} {...props} />
);

type BarFields = Omit<Fields<BattleRoleHp>, 'enabled'>;

interface Measures {
  readonly width: number;
  readonly height: number;
  readonly anger: number;
  readonly seal: number;
}

/** Slender, since it lies between a head and the feet of the row behind. */
const USUAL: Measures = { width: 60, height: 6, anger: 3, seal: 20 };
/** As wide as a boss, with its seal. */
const BOSS: Measures = { width: 252, height: 16, anger: 5, seal: 38 };

const bars = (f: BarFields, { width, height, anger, seal }: Measures) => [
  <Filling bindNode={f.hpChangeProgress} width={width} height={height} tint={TINT.lost} />,
  <Filling bind={f.hpProgress} width={width} height={height} />,
  <Filling bindNode={f.shieldProgress} width={width} height={4} y={height / 2} tint={TINT.shield} />,
  <Filling bind={f.angerProgress} width={width} height={anger} y={-(height + anger) / 2 - 1} />,
  <Sprite bind={f.campIcon} width={seal} height={seal} x={-width / 2 - seal / 2 - 1} y={-2} />,
  <Point bindNode={f.buffLayout} x={-width / 2 - 3} y={height / 2 + 15} />,
];

const Trough = ({ width, height, anger }: Measures) => (
  <Sprite picture={art.trough()} width={width + 4} height={height + anger + 4} y={-(anger + 1) / 2} />
);

export const hpPre = prefab(BattleRoleHp, f => (
  <Point>
    <Point x={-4} y={1}>
      <Trough {...USUAL} />
      {bars(f, USUAL)}
      <Small bind={f.levelLabel} anchorX={0} x={USUAL.width / 2 + 3} y={-2} fontSize={15} />
    </Point>
  </Point>
));

export const bossHpPre = prefab(BattleRoleBossHp, f => (
  <Point>
    <Point x={BOSS.seal / 2}>
      <Trough {...BOSS} />
      <Filling bind={f.baseHpBar} width={BOSS.width} height={BOSS.height} />
      {bars(f, BOSS)}
      <Small bind={f.levelLabel} anchorX={0} x={6 - BOSS.width / 2} fontSize={15} />
      <Small bind={f.barNumLabel} anchorX={1} x={BOSS.width / 2 - 6} fontSize={17} />
    </Point>
  </Point>
));
