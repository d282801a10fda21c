import { space } from '#art/theme';
import { LocaleFormat } from '#core/text/Locale';
import { type Label, Nested, prefab, Row } from '#engine';
import { type GiftOffer, giftCellOfWidth } from '#ui/items/gifts';
import { ListView } from '#ui/kit/list';
import { Popup, Text } from '#ui/kit/look';
import { RecordWindow } from '../../frame';
import { giftOffers } from '../../lists';
import type { PassActivityInfo } from '../../records';
import { type LevelBar, levelBar } from './LevelBar';
import type { PassLook } from './PassLook';

const giftCell = giftCellOfWidth(480);

/** Sells a passport's experience, up to its last level. */
export class PassportGiftWindow extends RecordWindow<PassActivityInfo> {
  look!: PassLook['exp'];
  level!: LevelBar;
  roomText!: Label;
  listView!: ListView<GiftOffer>;

  protected get record(): PassActivityInfo {
    return this.initData;
  }

  protected override showRecord(record: PassActivityInfo): void {
    const offers = giftOffers(record, this.look).map(offer => ({
      ...offer,
      isLocked: offer.isLocked || record.isAtLastLevel,
    }));
    this.level.show(record);
    this.roomText.text = LocaleFormat('passport.room', record.room);
    this.listView.InitWithNum(offers.length, offers);
  }
}

/** The default export of the window's file. */
export const passportGiftWindow = ({ exp }: PassLook) =>
  prefab(
    PassportGiftWindow,
    f => (
      <Popup title={`#${exp.title}`} gap={space.small}>
        <Row justify="center">
          <Nested of={levelBar} bind={f.level} />
        </Row>
        <Text name="Room" bind={f.roomText} size="small" tone="soft" align="center" />
        <ListView name="Gifts" bind={f.listView} m_CellGameObject={giftCell} m_Spacing={4} height={444} />
      </Popup>
    ),
    { look: exp },
  );
