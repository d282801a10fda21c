import { color, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Component, prefab, RichText, Sprite } from '#engine';
import { roleAhead } from '#stage/tab/widgets/roleAhead';
import { OFFER_PICTURE } from '#ui/items/lines';
import { art } from '../art';
import type { Stage } from '../stages';

/** Heads the windows that sell a stage's advanced line. */
export class LineBanner extends Component {
  pitch!: RichText;
  bust!: Sprite;

  show({ min, max }: Stage): void {
    const role = roleAhead(dal.tploader, min);
    this.pitch.text = LocaleFormat('fateTravel.pitch', min, max);
    this.bust.path = role ? PathConfig.Img_roleBust.setValues(role.image()) : '';
  }
}

export const lineBanner = prefab(LineBanner, f => (
  <Box {...OFFER_PICTURE}>
    <Sprite picture={art.offer()} />
    <Sprite bind={f.bust} width={132} height={176} right={30} bottom={4} />
    <RichText bind={f.pitch} fontSize={textSize.body} color={color.paper} left={26} width={250} top={20} />
  </Box>
));
