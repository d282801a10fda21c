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

const bars = (f: BarFields, width: number, height: number) => [
  <Filling bindNode={f.hpChangeProgress} width={width} height={height} tint={TINT.lost} />,
  <Filling bind={f.hpProgress} width={width} height={height} />,
  <Filling bindNode={f.shieldProgress} width={width} height={4} y={height / 2} tint={TINT.shield} />,
  <Filling bind={f.angerProgress} width={width} height={4} y={-height / 2 - 3} />,
  <Sprite bind={f.campIcon} width={22} height={22} x={-width / 2 - 12} y={-2} />,
  <Small bind={f.levelLabel} x={-width / 2 - 12} y={-18} fontSize={12} />,
  <Point bindNode={f.buffLayout} x={-width / 2 - 3} y={height / 2 + 15} />,
];

const Trough = ({ width, height }: { width: number; height: number }) => (
  <Sprite picture={art.trough()} width={width + 4} height={height + 9} y={-2.5} />
);

const USUAL = { width: 72, height: 8 };
const BOSS = { width: 92, height: 13 };

export const hpPre = prefab(BattleRoleHp, f => (
  <Point>
    <Point x={10}>
      <Trough {...USUAL} />
      {bars(f, USUAL.width, USUAL.height)}
    </Point>
  </Point>
));

export const bossHpPre = prefab(BattleRoleBossHp, f => (
  <Point>
    <Point x={10}>
      <Trough {...BOSS} />
      <Filling bind={f.baseHpBar} {...BOSS} />
      {bars(f, BOSS.width, BOSS.height)}
      <Small bind={f.barNumLabel} anchorX={1} x={BOSS.width / 2 - 2} />
    </Point>
  </Point>
));
