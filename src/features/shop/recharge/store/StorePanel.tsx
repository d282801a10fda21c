import { space } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { Box, type Children, Column, Mask, Sprite, tween, whole } from '#engine';
import { TabPanelComp } from '#ui/kit/tab';
import { art, BANNER } from './art';

/** The picture of who stands behind the counter. */
const KEEPER = 1024;

/** What the store's tabs show. Each comes in with a small bounce. */
export abstract class StorePanel extends TabPanelComp {
  protected override onEnable(): void {
    super.onEnable();
    this.initAni();
  }

  private initAni(): void {
    const { node } = this;
    Object.assign(node, { scale: 0.9, opacity: 50 });
    tween(node).to(0.1, { scale: 1.05 }).to(0.1, { scale: 1 }).start();
    tween(node).to(0.2, { opacity: 255 }).start();
  }
}

/** The keeper at the counter, with `banner` written beside him, and the wares below. */
export const StorePage = ({ banner, children }: { banner: Children; children?: Children }) => (
  <Column {...whole} gap={space.small} align="center">
    <Sprite picture={art.backWall()} {...BANNER}>
      <Box width={220} right={4} top={4} bottom={24} add={<Mask />}>
        <Sprite path={PathConfig.Img_roleBust.setValues(KEEPER)} width={225} height={300} top={-8} />
      </Box>
      <Sprite picture={art.counter()} right={0} bottom={0} />
      <Column left={24} top={12} bottom={12} width={330} gap={space.small} align="start" justify="center">
        {banner}
      </Column>
    </Sprite>
    {children}
  </Column>
);
