import { Component, Nested, type NodeProps, prefab, type Ref, Sprite } from '#engine';
import { FIRST_BANNER, getQiZhiHuaWenColor, parseBanner } from '../rules/banner';
import { BANNER, bannerArt } from './art';

/** The banner of a guild or league. */
export class BannerView extends Component {
  ImgQizhi!: Sprite;
  ImgHuawen!: Sprite;

  /** A text that names no banner shows the first one. */
  show(bannerId: string): void {
    const { flag, emblem, flagColor, emblemColor } = parseBanner(bannerId) ?? FIRST_BANNER;
    this.ImgQizhi.picture = bannerArt.flag(flag, flagColor);
    this.ImgHuawen.picture = bannerArt.emblem(emblem);
    this.ImgHuawen.tint = getQiZhiHuaWenColor(emblemColor - 1);
  }
}

interface BannerProps extends NodeProps {
  /** Its height; it is four fifths as wide. */
  size?: number;
  bind?: Ref<BannerView>;
}

/** `<GuildBanner bind={f.banner} size={96} />`, then `this.banner.show(bannerId)`. */
export const GuildBanner = ({ size = BANNER.height, ...props }: BannerProps) => {
  const share = size / BANNER.height;
  const emblem = BANNER.emblem * share;
  const layout = prefab(BannerView, f => (
    <Sprite bind={f.ImgQizhi} width={BANNER.width * share} height={size}>
      <Sprite bind={f.ImgHuawen} width={emblem} height={emblem} centerX={0} top={BANNER.emblemTop * share} />
    </Sprite>
  ));
  return <Nested of={layout} {...props} />;
};
