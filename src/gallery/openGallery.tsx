import { Converter } from 'opencc-js';
import { compose, draw, puppet } from '#art';
import { piece } from '#art/pieces';
import { memoryBundle } from '#content/compiler/memoryBundle';
import { world } from '#content/world';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { Locale } from '#core/text/Locale';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { engine, prefab, Sprite } from '#engine';
import { ELangType, EWindowType } from '#enums';
import { components } from '#game/components';
import { windows } from '#game/windows';
import { texts as sampleTexts } from '#sample/texts';
import sample from '#sample/windows';
import { allClickView } from '#ui/kit/button';
import { Cover } from '#ui/kit/look/Cover';
import { WindowKit } from '#ui/kit/WindowKit';
import { exhibits } from './exhibits';
import { sampleRows } from './sampleRows';

const windowTypes = windows.flatMap(table => [...table.entries.keys()]);

/** Everything that can be shown, by name. An exhibit with a window's name opens that window with sample data. */
export const names: readonly string[] = [
  ...new Set([...Object.keys(exhibits), ...windowTypes.map(type => EWindowType[type])]),
];

/** Sample texts need no entry in a table: "#云中君" is shown in the script that the gallery was asked for. */
function textIn(language: ELangType): (key: string) => string {
  if (language === ELangType.CN) return Locale;
  const convert = Converter({ from: 'cn', to: 'tw' });
  return key => convert(Locale(key));
}

const galleryWorld = { ...world, sample: { texts: sampleTexts }, gallery: sampleRows };

const paper = prefab(Sprite, () => <Sprite path={piece.panel.window} left={0} right={0} top={0} bottom={0} />);
/** Something to see behind popups and tips. */
const scene = prefab(Sprite, () => <Sprite path={piece.background.home} centerX={0} centerY={0} add={<Cover />} />);

/** Starts as much of the game as a screen needs to stand by itself: tables, models and windows, but no server. */
export async function openGallery(): Promise<void> {
  Object.assign(engine.assets, { draw, compose, puppet });
  engine.translate = textIn(Configure.i18n);
  const { bundles } = engine.assets;
  for (const { bundle, load } of windows) bundles.register(bundle, load);
  bundles.register(BundleDefine.RES_BUNDLE);
  bundles.register(BundleDefine.ConfigTable, memoryBundle(galleryWorld));
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  WindowKit.instance = new WindowKit([...windows, sample], { restart: () => {}, end: () => {} });
  dal.compose(components);
  dal.init();
  engine.stage.root.addChild(allClickView.make().node);
  await dal.tploader.loadTemplates();
}

export async function show(name: string): Promise<void> {
  const { mapContent, normalUILayer } = UIRoot.instance;
  const exhibit = exhibits[name];
  const isPart = exhibit && typeof exhibit !== 'function';
  mapContent.addChild((isPart ? paper : scene).make().node);
  if (isPart) normalUILayer.addChild(exhibit.make().node);
  else if (exhibit) await exhibit();
  else await WindowKit.instance.OpenWindow(EWindowType[name as keyof typeof EWindowType]);
}
