import { ticket } from '#art/dress/lists';
import { dal } from '#core/dal';
import { Box, Nested, prefab } from '#engine';
import { Dressed, FullWindow } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { type PeakPodium, peakPodium } from './PeakPodium';

/** The last season's best eight of the player's zone. */
export class GodFightSeasonRankWindow extends UIBaseWindow {
  podium!: PeakPodium;

  protected override initView(): void {
    this.podium.show(dal.godFight.godFightCrossServerInfo);
  }
}

export default prefab(GodFightSeasonRankWindow, f => (
  <FullWindow add={<Dressed dress={ticket} />} title="#godFight.lastSeason" background={art.stands()}>
    <Box grow={1}>
      <Nested of={peakPodium} bind={f.podium} y={40} />
    </Box>
  </FullWindow>
));
