import { piece } from '#art/pieces';
import { PathConfig } from '#core/PathConfig';
import { type AnyPrefab, Component, engine, Fill, prefab, Sprite } from '#engine';
import { Cover, Sky, Text, TipsCard } from '#ui/kit/look';

/** Minds the place while it is closed. */
const HOST = 1022;

class ClosedPanel extends Component {}

/** Stands in for a panel that could not be loaded. */
export const closedPanel = prefab(ClosedPanel, () => (
  <Fill>
    <Sprite path={piece.background.home} centerX={0} centerY={0} add={<Cover />} />
    <Sky />
    <Sprite path={PathConfig.Img_roleBust.setValues(HOST)} centerX={0} bottom={260} width={340} />
    <TipsCard centerX={0} bottom={200} width={420}>
      <Text text="#common.loadFail" tone="white" align="center" />
    </TipsCard>
  </Fill>
));

const bundleOf = (path: string) => path.slice(0, path.indexOf('/'));

/** A bundle lists a panel by its bare name, which is also how it is loaded ahead. */
export async function loadPanel(path: string, scriptsBundle?: string): Promise<AnyPrefab | undefined> {
  const { bundles } = engine.assets;
  if (scriptsBundle && bundles.isRegistered(scriptsBundle)) await bundles.load(scriptsBundle);
  const bundle = await bundles.load(bundleOf(path));
  return bundle?.prefabs?.[path.slice(path.lastIndexOf('/') + 1)];
}
