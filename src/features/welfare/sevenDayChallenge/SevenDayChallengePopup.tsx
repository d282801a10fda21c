import { space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Box, Column, Fill, Nested, prefab, Sprite } from '#engine';
import { ESevenDayType, EWindowType } from '#enums';
import { PrimaryButton, Shade } from '#ui/kit/look';
import type { MessageSevenDayOpen } from '#ui/kit/queue';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { AutoClose } from '#ui/kit/widgets';
import { art, BANNER } from './art';
import { type HeadlineFigure, type HeadlineName, headlineFigure, headlineName } from './Headline';
import { lookOf } from './looks';

/** Announces the running challenge by what it brings. */
export class SevenDayChallengePopup extends UIBaseWindow<MessageSevenDayOpen> {
  ground!: Sprite;
  figure!: HeadlineFigure;
  prizeName!: HeadlineName;
  slogan!: I18nSprite;

  protected override initView(): void {
    const type = this.initData.type1;
    this.ground.picture = art.banner(type);
    this.figure.show(type);
    this.prizeName.show(type);
    this.slogan.pathKey = `ui/sevenDay/${lookOf(type).slogan}`;
  }

  override onClose(): void {
    this.initData.finish();
  }

  onClick_BtnGO(): void {
    const kit = WindowKit.instance;
    const sevenDayType = this.initData.type1;
    if (sevenDayType === ESevenDayType.PEOPLE) kit.OpenWindow(EWindowType.SEVEN_DAY_MAIN, { sevenDayType });
    else kit.OpenWindow(EWindowType.SEVEN_DAY_TAB);
    this.leave();
  }
}

export default prefab(SevenDayChallengePopup, f => (
  <Fill>
    <Shade add={<AutoClose windowType={EWindowType.SEVEN_FIRST_OPEN} />} />
    <Column centerX={0} centerY={0} gap={space.medium} align="center">
      <I18nSprite pathKey="ui/sevenDay/qttz_txt_qttz" scale={1.5} />
      <Box width={BANNER.width} height={600}>
        <Nested of={headlineFigure} bind={f.figure} scale={1.4} y={10} />
        <Sprite bind={f.ground} {...BANNER} bottom={0} centerX={0}>
          <Column left={28} centerY={0} gap={space.tight} align="start">
            <I18nSprite pathKey="ui/sevenDay/qttz_txt_wctzzs" height={44} />
            <I18nSprite bind={f.slogan} />
            <Nested of={headlineName} bind={f.prizeName} />
          </Column>
        </Sprite>
      </Box>
      <PrimaryButton name="BtnGO" text="#jiyuan_game_14" />
    </Column>
  </Fill>
));
