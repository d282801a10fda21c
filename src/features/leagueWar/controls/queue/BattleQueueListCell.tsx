import { space } from '#art/theme';
import { FormatPower } from '#core/text/FormatCommonNum';
import { LocaleFormat } from '#core/text/Locale';
import { Column, Component, type Label, Nested, prefab, Sprite } from '#engine';
import type { LeagueStageBattle, LeagueStageFighter } from '#protocol/leagueHegemonyStage';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, oneLine, Text } from '#ui/kit/look';
import { mapArt } from '../../art/mapArt';
import { Countdown } from '../../hud/Countdown';
import { ROW_WIDTH } from '../../hud/look';
import { leagueName } from '../../match/leagueName';
import { formatDuration } from '../../match/SlgMapUitls';
import { FighterHead, type SlgSpeedPlayerHead } from '../SlgSpeedPlayerHead';

/** One side of a fight; nobody where the building itself is fought. */
class FightSide extends Component {
  head!: SlgSpeedPlayerHead;
  nickname!: Label;
  league!: Label;
  power!: Label;

  show(fighter: LeagueStageFighter | null | undefined): void {
    this.head.setPlayerHeadData(fighter);
    this.nickname.text = fighter?.name ?? '';
    this.league.text = fighter ? leagueName(fighter.serverId, fighter.leagueName) : '';
    this.power.text = fighter ? LocaleFormat('slg.queue.power', FormatPower(fighter.power)) : '';
  }
}

const centred = { width: 180, align: 'center', ...oneLine } as const;

const fightSide = prefab(FightSide, f => (
  <Column width={180} gap={0} align="center">
    <FighterHead bind={f.head} size={72} />
    <Text bind={f.nickname} size="small" bold={true} height={26} {...centred} />
    <Text bind={f.league} size="tiny" tone="soft" height={22} {...centred} />
    <Text bind={f.power} size="tiny" tone="gold" height={22} {...centred} />
  </Column>
));

/** A fight that is going on at a building. */
export class BattleQueueListCell extends ListViewItem<LeagueStageBattle> {
  left!: FightSide;
  right!: FightSide;
  time!: Label;
  private readonly _countdown = new Countdown(this);

  override OnInitItem(entries: readonly LeagueStageBattle[]): void {
    const { attack, defensive, isAttackBuild, battleEndTime } = entries[this._index];
    this.left.show(attack);
    this.right.show(isAttackBuild ? undefined : defensive);
    this._countdown.until(
      battleEndTime,
      seconds => (this.time.text = formatDuration(seconds)),
      () => (this.time.text = ''),
    );
  }

  override _offBind(): void {
    this._countdown.stop();
  }
}

export const battleQueueListCell = prefab(BattleQueueListCell, f => (
  <ListRow width={ROW_WIDTH} height={180} gap={space.tight} padding={[8, 16, 4, 16]}>
    <Nested of={fightSide} name="Left" bind={f.left} />
    <Column grow={1} align="center">
      <Sprite picture={mapArt.clash()} width={84} height={84} />
      <Text name="Time" bind={f.time} tone="cinnabar" bold={true} height={30} wrap={false} />
    </Column>
    <Nested of={fightSide} name="Right" bind={f.right} />
  </ListRow>
));
