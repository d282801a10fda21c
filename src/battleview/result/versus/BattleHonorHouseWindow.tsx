import { space } from '#art/theme';
import type { Wave } from '#battle/model/Waves';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, Fill, Nested, type Node, prefab, Sprite } from '#engine';
import type { FightUnitInfo } from '#protocol/fight';
import type { PlayerCard } from '#protocol/records';
import { PrimaryButton, Shade } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { sidesOf } from '../sides';
import { type Round, showRounds } from './BattleResultRoundRoleInfoItem';
import { type VersusHead, versusHead } from './VersusHead';

type Player = Pick<PlayerCard, 'playerId' | 'name' | 'level' | 'useIcon' | 'useFrame'>;

function unitOf(player: Player | undefined): FightUnitInfo {
  const { playerId: unitId = 0, name = '', level = 0, useIcon = 0, useFrame = 0 } = player ?? {};
  return { unitId, name, level, useIcon, useFrame };
}

/** The server has no result for it yet: who is left is known from the wave's own record. */
function finishedRound({ beginInfo, liveList, isWin }: Wave, index: number): Round {
  const fallen = liveList.filter(({ currhp }) => currhp <= 0).map(({ posindex }) => posindex);
  const fighters = beginInfo.rolelist
    .toSorted((a, b) => a.posindex - b.posindex)
    .map(fighter => ({ ...fighter, alive: !fallen.includes(fighter.posindex) }));
  return { title: LocaleFormat('Fight_round_name_tips', index + 1), isWin, ...sidesOf(fighters) };
}

/**
 * The score so far of a challenge in the honor house, shown after the fight of one team and before that of the next.
 */
export class BattleHonorHouseWindow extends UIBaseWindow<{ readonly sureCal?: () => void } | undefined> {
  head!: VersusHead;
  teamLayout!: Node;

  protected override initView(): void {
    const { fightMsgList, battleCreateInfo } = dal.battle;
    const rounds = fightMsgList.filter(wave => wave.isFinish).map(finishedRound);
    const won = rounds.filter(({ isWin }) => isWin).length;
    const own = unitOf(dal.session.playerInfo);
    const opponent = unitOf(battleCreateInfo?.battleParam?.player);
    this.head.updateView({ unit: own }, { unit: opponent }, `${won} : ${rounds.length - won}`);
    showRounds(this.teamLayout, rounds);
  }

  /** Goes on to the next team, since nothing else does if the kit closes this window. */
  override handleCancelCall(): void {
    this.initData?.sureCal?.();
  }

  onClick_BtnNextChallenge(): void {
    this.initData?.sureCal?.();
    this.leave();
  }
}

export default prefab(BattleHonorHouseWindow, f => (
  <Fill>
    <Shade />
    <Column
      centerX={0}
      centerY={0}
      gap={space.medium}
      padding={24}
      align="center"
      add={<Sprite picture={art.board('win')} />}
    >
      <Nested of={versusHead} bind={f.head} />
      <Column bindNode={f.teamLayout} gap={space.tight} />
      <PrimaryButton name="BtnNextChallenge" text="#honor_house_battle_text_1" />
    </Column>
  </Fill>
));
