import { Nested, prefab, Row } from '#engine';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type SkipSwitch, skipSwitch } from '#ui/kit/widgets/SkipSwitch';
import { setUpSkip } from './skip';

/** The reels' switch for skipping, with a word on what it does. */
export class SYDTSkipAnimationWindow extends UIBaseWindow<{ onChange(): void } | undefined> {
  skip!: SkipSwitch;

  protected override onLoad(): void {
    super.onLoad();
    setUpSkip(this.skip);
  }

  override onClose(): void {
    this.initData?.onChange();
  }
}

export default prefab(SYDTSkipAnimationWindow, f => (
  <Popup title="#home.raffle.settings">
    <Text text="#home.raffle.skipAbout" tone="soft" align="center" />
    <Row justify="center">
      <Nested of={skipSwitch} bind={f.skip} />
    </Row>
  </Popup>
));
