import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Column, Component, type Label, prefab, Sprite } from '#engine';
import { Text, Title } from '#ui/kit/look';
import { art, BANNER, type Treasure } from './art';

export interface BannerLook {
  readonly treasure: Treasure;
  /** Language keys. */
  readonly title: string;
  readonly saying: string;
}

/** The head of a pass or a fund. The lower half of its left side is free for the panel's own things. */
export class Banner extends Component {
  picture!: Sprite;
  title!: Label;
  saying!: Label;

  show({ treasure, title, saying }: BannerLook): void {
    this.picture.picture = art.banner(treasure);
    this.title.text = Locale(title);
    this.saying.text = Locale(saying);
  }
}

export const offerBanner = prefab(Banner, f => (
  <Sprite bind={f.picture} {...BANNER}>
    <Column left={28} top={20} width={300} gap={space.tight}>
      <Title name="Name" bind={f.title} fontSize={40} tone="light" wrap={false} />
      <Text bind={f.saying} size="small" tone="white" />
    </Column>
  </Sprite>
));
