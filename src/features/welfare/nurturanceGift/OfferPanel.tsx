import { space } from '#art/theme';
import { isDisconnected } from '#core/following';
import { Locale } from '#core/text/Locale';
import { Box, type Children, Column, type Label, Nested, type Ref, whole } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views/RolePaintingSpine';
import { Card, Text } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { TimeLeft, type TimeLeftComp } from '#ui/kit/widgets/TimeLeft';
import { looks } from './looks';
import type { GiftTab } from './rules';

/** A tab of the window: somebody who presents the offer, a few words about it, and how long it lasts. */
export abstract class OfferPanel extends TabPanelComp {
  spine!: RolePaintingSpine;
  words!: Label;
  countDown!: TimeLeftComp;

  override init(key: string): void {
    super.init(key);
    this.spine.updateSpine(looks[this.tab].host);
    this.words.text = Locale(`nurturance.words.${key}`);
  }

  protected get tab(): GiftTab {
    return Number(this.selectKey);
  }

  /** Shows the time left, and calls `onEnd` after it, but not if nobody looks at the offer or while disconnected. */
  protected runUntil(endTime: number, onEnd: () => void): void {
    this.countDown.until(endTime, () => {
      if (this.node.activeInHierarchy && !isDisconnected()) onEnd();
    });
  }
}

interface OfferPageProps {
  readonly f: { readonly [Part in 'spine' | 'words' | 'countDown']: Ref<OfferPanel[Part]> };
  readonly wording?: 'activity' | 'reset';
  /** What stands below the words. */
  readonly note?: Children;
  readonly children?: Children;
}

export const OfferPage = ({ f, wording = 'activity', note, children }: OfferPageProps) => (
  <Column {...whole} gap={space.tight}>
    <Box height={236}>
      <Box width={0} height={0} right={116} bottom={0} scale={0.92}>
        <Nested of={rolePaintingSpine} bind={f.spine} />
      </Box>
      <Column left={0} bottom={0} gap={space.tight} align="start">
        <Card width={344} gap={space.tight}>
          <Text bind={f.words} size="small" tone="soft" />
          {note}
        </Card>
        <TimeLeft bind={f.countDown} wording={wording} />
      </Column>
    </Box>
    {children}
  </Column>
);
