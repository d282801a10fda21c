import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type EditBox, type Label, Nested, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { Answers, InputField, Popup, SmallButton, Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { type BannerView, GuildBanner } from '../banner/BannerView';
import { bannerChoiceOf } from '../banner/choice';
import { bannerIdOf, FIRST_BANNER } from '../rules/banner';
import { Length } from '../rules/limits';
import { SideWindow } from '../SideWindow';
import { type StonePrice, stonePrice } from '../StonePrice';

/** Founds a guild or league. */
export class ZongMenCreateWindow extends SideWindow {
  title!: Label;
  banner!: BannerView;
  nameInput!: EditBox;
  declaration!: EditBox;
  price!: StonePrice;
  private _bannerId = '';

  protected override onLoad(): void {
    super.onLoad();
    const { side } = this;
    this.title.text = Locale(side.terms.create);
    this.nameInput.placeholder = Locale(side.terms.namePlaceholder);
    this.declaration.maxLength = side.constant('log.max.number');
    this.price.show(side.constant('create.sycee'));
    this.takeBanner(bannerIdOf(FIRST_BANNER));
    this.listen(dal.guild.evtQiZhiSave, this.takeBanner);
    this.listen(dal.guild.evtCreateOrJoinResponse, this.leaveFor);
  }

  onClick_BtnQizhi(): void {
    const choice = { ...bannerChoiceOf(this._bannerId), isEdit: false, league: this.league };
    WindowKit.instance.OpenWindow(EWindowType.ZONGMEN_SELECTQIZHI, choice);
  }

  onClick_BtnOk(): void {
    const name = this.nameInput.text.trim();
    if (name === '') Alert.show(Locale(this.side.terms.namePlaceholder));
    else if (this.price.checkEnough())
      dal.guild.createGuildRequest(name, this._bannerId, this.declaration.text.trim(), this.league);
  }

  private takeBanner(bannerId: string): void {
    this._bannerId = bannerId;
    this.banner.show(bannerId);
  }
}

export default prefab(ZongMenCreateWindow, f => (
  <Popup bindTitle={f.title} modal={true}>
    <Column gap={space.tight} align="center">
      <GuildBanner bind={f.banner} size={210} />
      <SmallButton name="BtnQizhi" text="#guild.create.pickBanner" />
    </Column>
    <Column gap={space.tight} align="center">
      <InputField name="NameInput" bind={f.nameInput} width={480} maxLength={Length.NAME} />
      <Text text="#guild.create.nameRule" size="small" tone="soft" />
    </Column>
    <InputField
      name="Declaration"
      bind={f.declaration}
      kind="multiline"
      width={480}
      height={120}
      placeholder="#guild.create.declaration"
    />
    <Row justify="center">
      <Nested of={stonePrice} bind={f.price} />
    </Row>
    <Answers name="BtnOk" text="#guild.create.go" />
  </Popup>
));
