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

/** The podium's top: its stones stand at the horizon. */
const STONES = 78;

export default prefab(GodFightSeasonRankWindow, f => (
  <FullWindow add={<Dressed dress={ticket} />} title="#godFight.lastSeason" background={art.evening()}>
    <Box grow={1}>
      <Nested of={peakPodium} bind={f.podium} left={0} right={0} top={STONES} bottom={0} />
    </Box>
  </FullWindow>
));
