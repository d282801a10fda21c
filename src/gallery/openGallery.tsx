import { components } from '#app/components';
import { windows } from '#app/windows';
import { compose, draw, puppet } from '#art';
import { piece } from '#art/pieces';
import { memoryBundle } from '#content/compiler/memoryBundle';
import { traditional } from '#content/compiler/traditional';
import { world } from '#content/world';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { Locale } from '#core/text/Locale';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { engine, prefab, Sprite } from '#engine';
import { ELangType, EWindowType } from '#enums';
import { texts as sampleTexts } from '#sample/texts';
import sample from '#sample/windows';
import { Cover } from '#ui/kit/look/Cover';
import { kitTexts } from '#ui/kit/look/texts';
import { WindowKit } from '#ui/kit/WindowKit';
import { exhibits } from './exhibits';
import { sampleRows } from './sampleRows';

const windowTypes = windows.flatMap(table => [...table.entries.keys()]);

/** Everything that can be shown, by name. */
export const names: readonly string[] = [...Object.keys(exhibits), ...windowTypes.map(type => EWindowType[type])];

/** Sample texts need no entry in a table: "#云中君" is shown in the script that the gallery was asked for. */
const textOf = (key: string) => (Configure.i18n === ELangType.TW ? traditional([Locale(key)])[0] : Locale(key));

/** Something to see behind popups and tips. */
const ground = prefab(Sprite, () => <Sprite path={piece.background.home} centerX={0} centerY={0} add={<Cover />} />);

/** Starts as much of the game as a screen needs to stand by itself: tables, models and windows, but no server. */
export async function openGallery(): Promise<void> {
  Object.assign(engine.assets, { draw, compose, puppet });
  engine.translate = textOf;
  const { bundles } = engine.assets;
  for (const { bundle, load } of windows) bundles.register(bundle, load);
  bundles.register(BundleDefine.RES_BUNDLE);
  bundles.register(
    BundleDefine.ConfigTable,
    memoryBundle({ ...world, kit: { texts: kitTexts }, sample: { texts: sampleTexts }, gallery: sampleRows }),
  );
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  WindowKit.instance = new WindowKit([...windows, sample], { restart: () => {}, end: () => {} });
  dal.compose(components);
  dal.init();
  await dal.tploader.loadTemplates();
}

export async function show(name: string): Promise<void> {
  const { mapContent, normalUILayer } = UIRoot.instance;
  mapContent.addChild(ground.make().node);
  const exhibit = exhibits[name];
  if (typeof exhibit === 'function') await exhibit();
  else if (exhibit) normalUILayer.addChild(exhibit.make().node);
  else await WindowKit.instance.OpenWindow(EWindowType[name as keyof typeof EWindowType]);
}
