import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Column, Fill, prefab, Row, whole } from '#engine';
import { Alert } from '#ui/kit/alert';
import { GlyphButton } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { VacantPodium } from './VacantPodium';

/** The champion, the others of the best four, and the others of the best eight. */
const PLACES_BY_TIER = [1, 3, 4];

/** The season's podiums. Nobody stands on them, so nobody can be liked. */
export class EternalPinnacleRankListView extends TabPanelComp {
  onClick_BtnLike(): void {
    Alert.show(Locale('godFight.nobodyRanked'));
  }
}

export const rankListView = prefab(EternalPinnacleRankListView, () => (
  <Fill>
    <Column {...whole} gap={space.tight} justify="center" align="center">
      {PLACES_BY_TIER.map((count, tier) => (
        <Row gap={space.tight}>
          {Array.from({ length: count }, () => (
            <VacantPodium tier={tier} />
          ))}
        </Row>
      ))}
    </Column>
    <GlyphButton name="BtnLike" glyph="heart" text="#pinnacle.like" centerX={238} y={180} />
  </Fill>
));
