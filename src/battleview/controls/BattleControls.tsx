import { color, space } from '#art/theme';
import { type CampBonusIcon, campBonusIcon } from '#battle/lineUp/camps/CampBonusIcon';
import { dal } from '#core/dal';
import { Box, Fill, Nested, type Node, prefab, Shapes, Sprite, stopTweens, tween } from '#engine';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { Battlefield } from '../scene/Battlefield';
import type { BattleWindow } from '../scene/BattleWindow';
import { art, TRAY_DROP, TRAY_HEIGHT } from './art';
import { type BattleBtnPanel, battleBtnPanel } from './BattleBtnPanel';
import { type BattleCardPanel, battleCardPanel } from './BattleCardPanel';
import { type BattleSkillPanel, battleSkillPanel } from './BattleSkillPanel';

/** How far the cards move down while they fade out. The tray sinks with them, until only the buttons lie on it. */
const CARD_DROP = 50;
const SLIDE = 0.2;

function canActByHand(): boolean {
  const { battleCreateInfo: setUp, isServerBattle } = dal.battle;
  return !(dal.general.isAuto || isServerBattle || setUp?.isReplay || setUp?.isSkillPreview || setUp?.isAlwaysAuto);
}

/** All that the player can tap during a fight. */
export class BattleControls extends UIBasePanel {
  battleBtnPanel!: BattleBtnPanel;
  battleCardPanel!: BattleCardPanel;
  battleSkillPanel!: BattleSkillPanel;
  leftAddtion!: CampBonusIcon;
  rightAddtion!: CampBonusIcon;
  bottomPanel!: Node;
  private _hasCards = false;
  private _field: Battlefield | undefined;

  /** Before the first fighters are known, only the tray is there. */
  prepare(field: Battlefield): void {
    this._field = field;
    this.battleBtnPanel.node.active = false;
    this.slideCards(0);
  }

  /** For each wave, once its fighters are known. */
  initView(window: BattleWindow): void {
    const { battleInfo: info, battleCreateInfo: setUp } = dal.battle;
    if (!info || !setUp) return;
    this.battleBtnPanel.node.active = true;
    this.battleCardPanel.initView(window, [...info.playerRoleMap.values()]);
    this.battleBtnPanel.initView(window, setUp);
    this.battleSkillPanel.initView(window, info.jointSpellMap.values());
    this.leftAddtion.show(Array.from(info.playerRoleMap.values(), ({ roleId }) => roleId));
    this.rightAddtion.show(Array.from(info.enemyRoleMap.values(), ({ roleId }) => roleId));
    this.slideCards(0);
  }

  clear(): void {
    this.battleCardPanel.clear();
    this.battleSkillPanel.clear();
  }

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.general.evtBattleSpeedAutoChanged, () => {
      if (canActByHand() !== this._hasCards) this.slideCards(SLIDE);
    });
  }

  private slideCards(seconds: number): void {
    const { bottomPanel: tray } = this;
    const { node: cards } = this.battleCardPanel;
    const isShown = canActByHand();
    const trayPlace = { y: isShown ? 0 : -TRAY_DROP };
    const cardPlace = isShown ? { y: 0, opacity: 255 } : { y: -CARD_DROP, opacity: 0 };
    const settle = () => {
      Object.assign(tray, trayPlace);
      Object.assign(cards, cardPlace, { active: isShown });
    };
    this._hasCards = isShown;
    this._field?.makeRoom(isShown, seconds);
    for (const node of [tray, cards]) stopTweens(node);
    if (seconds === 0) {
      settle();
      return;
    }
    cards.active = true;
    tween(tray).to(seconds, trayPlace).start();
    tween(cards).to(seconds, cardPlace).call(settle).start();
  }
}

/** How far the tray reaches below the safe area. */
const BEYOND = 200;
/** The width of the tray: beyond the sides of the widest screen. */
const WIDEST = 2400;

export const battleControls = prefab(BattleControls, f => (
  <Fill add={<SafeArea />}>
    <Box centerX={0} bottom={0} width={0} height={0}>
      <Box bindNode={f.bottomPanel} width={0} height={0}>
        <Sprite picture={art.tray()} width={WIDEST} height={TRAY_HEIGHT} anchorY={0} />
        <Shapes
          shapes={[{ kind: 'box', fill: color.nightDeep, fillOpacity: 0.96 }]}
          width={WIDEST}
          height={BEYOND}
          anchorY={1}
        />
      </Box>
      <Box y={186} width={0} height={0}>
        <Nested of={battleCardPanel} bind={f.battleCardPanel} />
      </Box>
      <Nested of={battleSkillPanel} bind={f.battleSkillPanel} y={55} />
    </Box>
    <Nested of={battleBtnPanel} bind={f.battleBtnPanel} />
    <Nested name="BtnOwnBonus" of={campBonusIcon} bind={f.leftAddtion} left={space.medium} top={16} />
    <Nested name="BtnEnemyBonus" of={campBonusIcon} bind={f.rightAddtion} right={space.medium} top={16} />
  </Fill>
));
