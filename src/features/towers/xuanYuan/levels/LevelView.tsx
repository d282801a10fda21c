import { space } from '#art/theme';
import { setBattleConfigXyt } from '#battle/fightTypes/xuanYuan';
import { platformGrade } from '#battle/rules/enemies';
import { gaugesOf } from '#battle/rules/wounds';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, type Children, Column, Component, type Label, Nested, type Node, prefab, type Ref, Row } from '#engine';
import { EFightType, EFunctionOpenId } from '#enums';
import type { XuanYuanEventInfo } from '#protocol/xuanYuan';
import type { RoleHpState } from '#roles/views';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Heading, Inset, Popup, PrimaryButton } from '#ui/kit/look';
import { openAfter } from '#ui/kit/nav';
import { listedSkip, type SkipSwitch, skipSwitch } from '#ui/kit/widgets/SkipSwitch';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { HurtHead, hurtHead } from '../../shared/HurtHead';
import { NodeWindow } from '../NodeWindow';
import { ENEMY_ANGER_SCALE } from '../rules';

/** By slot, as they stand now; an empty slot has the role 0. */
export function enemiesOf({ npcId, arrayId, hps, angers }: XuanYuanEventInfo, team = 0): RoleHpState[] {
  const { xuanYuanNpcTpl, xuanyuanNpcArray } = dal.tploader;
  const level = xuanYuanNpcTpl.getTpl(npcId).level();
  const first = (team * hps.length) / 2;
  return elements(xuanyuanNpcArray.getTpl(arrayId), team === 0 ? 'npcs' : 'npcs2').map((roleID, slot) => {
    const grade = platformGrade(dal.tploader, roleID, level);
    return {
      roleID,
      level: grade?.level() ?? level,
      quality: grade?.quality() ?? 0,
      ...gaugesOf(hps[first + slot], angers[first + slot] / ENEMY_ANGER_SCALE),
    };
  });
}

/** What all three level windows show: the enemies, their power, the rewards and the way into the fight. */
export class LevelPanel extends Component {
  heads!: Node;
  power!: PowerBadge;
  rewards!: RewardRow;
  skip!: SkipSwitch;

  showEnemies(enemies: readonly RoleHpState[]): void {
    const present = enemies.filter(({ roleID }) => roleID !== 0);
    UpdateLayoutItemList(this.heads, hurtHead, present, (node, enemy) => node.getComponent(HurtHead)!.show(enemy));
  }
}

const levelPanel = prefab(LevelPanel, f => (
  <Column width={516} gap={space.small}>
    <Inset padding={[12, 4, 14, 4]} align="center">
      <Nested of={powerBadge} bind={f.power} />
      <Row name="Enemies" bindNode={f.heads} height={108} gap={3} />
    </Inset>
    <Heading text="#xuanYuan.rewards" />
    <Rewards bind={f.rewards} scale={0.6} justify="center" />
    <Row justify="center">
      <Nested of={skipSwitch} name="Skip" bind={f.skip} />
    </Row>
  </Column>
));

/** A node with a fight. */
export abstract class LevelView extends NodeWindow {
  panel!: LevelPanel;

  protected abstract showNode(node: XuanYuanEventInfo): void;

  private get game(): XuanYuanEventInfo | undefined {
    return dal.xuanYuan.getXuanYuanInfo(this.initData.layer, this.initData.pos);
  }

  protected override onLoad(): void {
    super.onLoad();
    const { game, panel } = this;
    panel.skip.setUp({ choice: listedSkip('xytSkipFight'), functionId: EFunctionOpenId.SKIP_DUNGEONS });
    if (!game) return;
    const npc = dal.tploader.xuanYuanNpcTpl.getTpl(game.npcId);
    panel.power.show(npc.power());
    panel.rewards.show(elements(npc, 'rewards'));
    this.showNode(game);
  }

  /** Requests the party's health, which the line-up needs, and then begins the fight. */
  onClick_BtnOperation(): void {
    const { xuanYuan } = dal;
    openAfter(
      () => xuanYuan.getXuanYuanRolePackRequest(),
      xuanYuan.eventManager.evtRoleInfoUpdate,
      () => this.fight(),
      { owner: this },
    );
  }

  private fight(): void {
    const { game } = this;
    const difficalty = dal.xuanYuan.xuanyuanInfo?.difficalty ?? 0;
    const fight = game && { ...this.initData, game, difficalty, skipFight: this.panel.skip.isOn };
    this.leave();
    if (fight) dal.battle.openBattle(EFightType.XYT, setUp => setBattleConfigXyt(setUp, fight));
  }
}

interface LevelFrameProps {
  title?: string;
  bindTitle?: Ref<Label>;
  bindPanel: Ref<LevelPanel>;
  /** What stands above the enemies. */
  children?: Children;
}

export const LevelFrame = ({ bindPanel, children, ...props }: LevelFrameProps) => (
  <Popup width={616} gap={space.small} {...props}>
    {children}
    <Nested of={levelPanel} bind={bindPanel} />
    <Box height={72}>
      <PrimaryButton name="BtnOperation" text="#common.btn.challenge" />
    </Box>
  </Popup>
);
