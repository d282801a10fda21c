import { space } from '#art/theme';
import { LocaleDesc } from '#core/text/Locale';
import { type Label, Nested, prefab, Sprite } from '#engine';
import { OFFER_PICTURE } from '#ui/items/lines';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../market/art';
import { CardId, contractOf } from './cards';
import { privilegeCard } from './PrivilegeCard';

/** Offers the privilege card again when it has run out. */
export class WelfarePopWindow extends UIBaseWindow {
  title!: Label;

  protected override initView(): void {
    this.title.text = LocaleDesc(contractOf(CardId.PRIVILEGE).name());
  }
}

export default prefab(WelfarePopWindow, f => (
  <Popup bindTitle={f.title} gap={space.small}>
    <Sprite picture={art.offer('privilege')} {...OFFER_PICTURE}>
      <Text text="#card.privilegeSaying" size="small" tone="white" left={26} width={250} top={20} />
    </Sprite>
    <Nested of={privilegeCard} />
  </Popup>
));
