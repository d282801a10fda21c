import { dal } from '#core/dal';
import { Component } from '#engine';
import type { EGuidePopupDirectionType } from '#enums';
import type { Finder } from './leading/Spots';
import type { Spot } from './steps/Spot';

/** Offers its node to the guide: `<PrimaryButton add={<GuideSpot of="lineupBattle" />} />`. */
export class GuideSpot extends Component {
  of: Spot | undefined;
  /** Whether the overlay leaves an ellipse free round the node, and not a rectangle. */
  isRound = false;
  /** The side to which the hint's text goes, so that it does not cover what stands on the other side. */
  tipSide: EGuidePopupDirectionType | undefined;

  protected override onLoad(): void {
    if (this.of)
      guideSpot(this, this.of, () => ({
        maskNode: this.node,
        isEllipseMask: this.isRound,
        popupDirectionType: this.tipSide,
      }));
  }
}

/** Offers a node that depends on the screen's state, such as a cell of a list. Call it once, in `onLoad`. */
export function guideSpot(screen: Component, spot: Spot, find: Finder): void {
  // Some tests show a screen without the guide's model.
  dal.guide?.spots.mark(screen, spot, find);
}
