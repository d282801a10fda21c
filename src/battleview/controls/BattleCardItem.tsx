import { color, textSize } from '#art/theme';
import type { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import { ESkillUseState } from '#battle/sim/ESkillUseState';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { getShowQuality } from '#core/util/quality';
import { Box, Button, type Label, type Node, prefab, Sprite, stopTweens, tween } from '#engine';
import { EBuffType } from '#enums';
import { CARD_HEIGHT, CARD_WIDTH, art as roleArt } from '#roles/views/art';
import { CardBust } from '#roles/views/CardBust';
import { IconText } from '#ui/items/icon/parts';
import { Alert } from '#ui/kit/alert';
import type { SpineKit } from '#ui/kit/effect/SpineKit';
import { Progress, Tag } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import type { BattleWindow } from '../scene/BattleWindow';
import { art } from './art';
import { Burst, playBurst } from './Burst';

type CardState = 'charging' | 'ready' | 'waiting' | 'fallen' | 'stunned' | 'silenced' | 'frozen' | 'asleep';

const locks: Partial<Record<EBuffType, CardState>> = {
  [EBuffType.STUN]: 'stunned',
  [EBuffType.SILENCE]: 'silenced',
  [EBuffType.FREEZE]: 'frozen',
  [EBuffType.SLEEP]: 'asleep',
};

const SCALE = 0.72;
const WIDTH = CARD_WIDTH * SCALE;
const HEIGHT = CARD_HEIGHT * SCALE;
const LIFT = { height: 14, seconds: 0.15 };
const PULSE = { low: 130, seconds: 0.45 };

/** An own fighter with its anger. When that is full the card rises and glows, and a tap casts the main skill. */
export class BattleCardItem extends UIBasePanel {
  body!: Node;
  glow!: Node;
  qualityBg!: Sprite;
  qualityTop!: Sprite;
  roleIcon!: Sprite;
  shadowBg!: Node;
  campIcon!: Sprite;
  nameLabel!: Label;
  stateLabel!: Label;
  tapHint!: Node;
  angerBar!: ProgressBarComp;
  angerLabel!: Label;
  playShowSpine!: SpineKit;
  private _window!: BattleWindow;
  private _roleInfo!: BattleRoleInfo;
  private _lock: CardState | undefined;
  private _state: CardState | undefined;
  private _anger: number | undefined;

  initView(roleInfo: BattleRoleInfo, window: BattleWindow): void {
    const quality = getShowQuality(roleInfo.quality);
    this._roleInfo = roleInfo;
    this._window = window;
    this._lock = this._state = this._anger = undefined;
    this.qualityBg.picture = roleArt.cardBack(quality);
    this.qualityTop.picture = roleArt.cardFrame(quality);
    this.roleIcon.path = roleInfo.roleBustImgPath;
    this.campIcon.path = roleInfo.camp ? PathConfig.Img_campIcon.setValues(roleInfo.camp) : '';
    this.nameLabel.text = roleInfo.roleName;
    this.update();
  }

  /** `lock` is the buff that keeps the fighter from its main skill. */
  updateAllBuff(lock: EBuffType | undefined): void {
    this._lock = locks[lock ?? EBuffType.NONE];
  }

  onClick_BtnClick(): void {
    const state = this._state;
    if (state === 'waiting' || this._window.askForSkill(this._roleInfo.grid)) return;
    Alert.show(Locale(state === 'charging' ? 'battle.card.lacksAnger' : 'battle.card.cannotCast'));
  }

  /** The card follows its fighter, whatever has changed that. */
  protected override update(): void {
    const info = this._roleInfo;
    const state = this.stateOf(info);
    if (info.anger !== this._anger) this.showAnger(info);
    if (state !== this._state) this.showState(state);
  }

  private stateOf({ isAlive, anger, costAnger, angerSkill, skillUseState }: BattleRoleInfo): CardState {
    if (!isAlive) return 'fallen';
    if (this._lock) return this._lock;
    if (skillUseState === ESkillUseState.WAITING_USE) return 'waiting';
    return angerSkill.skillId > 0 && anger >= costAnger ? 'ready' : 'charging';
  }

  private showAnger({ anger, costAnger, maxAnger }: BattleRoleInfo): void {
    const cost = costAnger || maxAnger;
    this._anger = anger;
    this.angerLabel.text = String(anger);
    this.angerBar.showShare(anger, cost);
  }

  private showState(state: CardState): void {
    const isReady = state === 'ready';
    const hasWord = !isReady && state !== 'charging';
    this._state = state;
    this.body.grayscale = state === 'fallen';
    this.shadowBg.active = hasWord;
    this.stateLabel.text = hasWord ? Locale(`battle.card.${state}`) : '';
    this.stateLabel.color = state === 'waiting' ? color.goldLight : color.white;
    this.tapHint.active = isReady;
    this.glow.active = isReady || state === 'waiting';
    this.glow.opacity = 255;
    for (const node of [this.body, this.glow]) stopTweens(node);
    tween(this.body)
      .to(LIFT.seconds, { y: isReady ? LIFT.height : 0 }, 'backOut')
      .start();
    if (!isReady) return;
    playBurst(this.playShowSpine);
    tween(this.glow).to(PULSE.seconds, { opacity: PULSE.low }).to(PULSE.seconds, { opacity: 255 }).repeat().start();
  }
}

export const battleCardItem = prefab(BattleCardItem, f => (
  <Box width={WIDTH} height={HEIGHT + 20}>
    <Box name="BtnClick" width={WIDTH} height={HEIGHT} y={10} add={<Button pressedScale={0.95} />}>
      <Box bindNode={f.body} width={WIDTH} height={HEIGHT}>
        <Sprite bindNode={f.glow} picture={art.glow()} active={false} />
        <Sprite bind={f.qualityBg} width={WIDTH} height={HEIGHT} />
        <CardBust bind={f.roleIcon} within={{ width: WIDTH - 8, height: HEIGHT - 8 }} height={188} y={-28} />
        <Sprite bind={f.qualityTop} width={WIDTH} height={HEIGHT} />
        <Sprite bind={f.campIcon} x={-33} y={51} width={26} height={26} />
        <IconText bind={f.angerLabel} fontSize={16} color={color.goldLight} anchorX={1} x={42} y={-28} />
        <IconText
          bind={f.nameLabel}
          y={-50}
          width={88}
          height={24}
          fontSize={textSize.small}
          align="center"
          overflow="shrink"
        />
        <Sprite bindNode={f.shadowBg} picture={roleArt.cardVeil()} width={WIDTH} height={HEIGHT} active={false} />
        <IconText bind={f.stateLabel} face="title" fontSize={26} />
        <Tag bindNode={f.tapHint} text="#battle.card.ready" y={HEIGHT / 2 + 10} />
        <Burst bind={f.playShowSpine} />
      </Box>
    </Box>
    <Progress bind={f.angerBar} color="gold" width={WIDTH - 4} height={16} bottom={0} />
  </Box>
));
