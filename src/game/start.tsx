import { launch } from '#app/channels/launch';
import { renewSDK } from '#app/channels/SDK';
import { GameLauncher } from '#app/life/GameLauncher';
import { loadingIndicator } from '#app/life/LoadingIndicator';
import update from '#app/update/windows';
import { compose, draw, puppet } from '#art';
import { inScript } from '#art/inScript';
import { commonPieces } from '#art/pieces';
import { BundleDefine } from '#core/assets/BundleDefine';
import { BigPrefab, PreloadBattleBundles, PreloadBundles } from '#core/assets/PreloadDefine';
import { dal } from '#core/dal';
import { GlobalEvent } from '#core/events/GlobalEvent';
import { SoundKit } from '#core/sound/SoundKit';
import { Locale } from '#core/text/Locale';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { type BundleContent, engine, Fill, Nested, prefab } from '#engine';
import { EUILayers } from '#enums';
import { loginWindow } from '#features/account/login/LoginWindow';
import login from '#features/account/login/windows';
import { allClickView } from '#ui/kit/button';
import { WindowKit } from '#ui/kit/WindowKit';
import { addFeatures } from './addFeatures';
import { loadWorld } from './loadWorld';

type LoadBundle = () => Promise<{ readonly default: BundleContent }>;

const firstScene = prefab(GameLauncher, f => (
  <Fill name="Game" add={[<GlobalEvent />, <SoundKit />]}>
    <Nested of={uiRoot} bindNode={f.uiRoot} />
    <Nested of={allClickView} />
  </Fill>
));

/** Starts the game on the running engine. `configTable` loads the bundle of all tables. */
export function start(configTable: LoadBundle): void {
  Object.assign(engine.assets, { draw, compose, puppet, localize: inScript, common: commonPieces });
  engine.translate = Locale;
  registerBundles(configTable);
  dal.loadWorld = loadWorld;
  renewSDK();
  openFirstScene();
}

function registerBundles(configTable: LoadBundle): void {
  const { bundles } = engine.assets;
  for (const name of [...PreloadBundles, ...PreloadBattleBundles, ...BigPrefab]) bundles.register(name);
  bundles.register(BundleDefine.RES_BUNDLE, () => import('#content/files'));
  bundles.register(BundleDefine.ConfigTable, configTable);
}

/** Everything that a run of the game changes is made anew here. */
function openFirstScene(): void {
  dal.compose({});
  const { node, uiRoot: root } = firstScene.make();
  const restart = () => {
    node.destroy();
    openFirstScene();
  };
  UIRoot.instance = root.getComponent(UIRoot)!;
  WindowKit.instance = new WindowKit([], { restart, end: () => engine.platform.exit() });
  // The list of all others comes with the models: the first page does not grow with the game.
  addFeatures([login, update]);
  const showLogin = () => UIRoot.instance.hub.addChild(loginWindow.make().node);
  GlobalEvent.instance.on(GlobalEvent.FRAMEWORK_READY, () => launch(showLogin));
  engine.stage.root.addChild(node);
  UIRoot.instance.getLayerNode(EUILayers.LOADING).addChild(loadingIndicator.make().node);
}
