import { ticket } from '#art/dress/lists';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Nested, prefab } from '#engine';
import type { GodFightRoundRecord } from '#protocol/godFightV1';
import { ListView } from '#ui/kit/list';
import { Dressed, FullWindow } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { type Duel, duel } from '../Duel';
import { fightItem } from './GodFightBattleInfoItem';

/** The fights of the match that was asked for last. */
export class GodFightBattleInfoWindow extends UIBaseWindow {
  sides!: Duel;
  fights!: ListView<GodFightRoundRecord>;

  private readonly _season = dal.godFight.godFightInfo?.seasonId;

  /** The fights are kept until the next season. */
  protected override isStillThere(): boolean {
    return (dal.godFight.godFightInfo?.seasonId ?? this._season) === this._season;
  }

  protected override initView(): void {
    const { info1, info2, records = [] } = dal.godFight.godFightRecordInfo ?? {};
    this.sides.show(info1, info2);
    this.fights.InitWithNum(records.length, records);
  }
}

export default prefab(GodFightBattleInfoWindow, f => (
  <FullWindow add={<Dressed dress={ticket} />} title="#godFight.matches" background={art.stands()}>
    <Box height={300}>
      <Nested of={duel} bind={f.sides} scale={1.2} />
    </Box>
    <ListView name="Fights" bind={f.fights} m_CellGameObject={fightItem} m_Spacing={space.small} grow={1} />
  </FullWindow>
));
