import { glyphPicture } from '#art/glyphPicture';
import { color } from '#art/theme';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Box, Component, type Label, Nested, prefab, Row, Sprite } from '#engine';
import { IconText } from '#ui/items/icon/parts';
import type { Team } from '../../setup/BattleCreateInfo';
import { art } from '../art';
import { type CampBonusIcon, campBonusIcon } from '../camps/CampBonusIcon';

/** A side's power and camp bonus. */
export class SideBanner extends Component {
  powerLabel!: Label;
  campBonus!: CampBonusIcon;

  show(team: Team, power: number): void {
    this.powerLabel.text = FormatCommonNum(power);
    this.campBonus.show(Array.from(team.values(), ({ id }) => id));
  }
}

/** `facing` is 1 for the banner that points to the right, and −1 for the other. */
const bannerOf = (pennant: typeof art.ownPennant, facing: number) =>
  prefab(SideBanner, f => (
    <Box width={290} height={68}>
      <Sprite picture={pennant()} x={10 * facing} scaleX={facing} />
      <Row x={22 * facing} gap={4}>
        <Sprite picture={glyphPicture('flame')} width={30} height={30} />
        <IconText name="Power" bind={f.powerLabel} fontSize={27} color={color.goldLight} outlineWidth={0} />
      </Row>
      <Nested of={campBonusIcon} bind={f.campBonus} x={-111 * facing} />
    </Box>
  ));

export const ownBanner = bannerOf(art.ownPennant, 1);
export const enemyBanner = bannerOf(art.enemyPennant, -1);
