import { color } from '#art/theme';
import { AssetKit } from '#core/assets/AssetKit';
import { AssetsProxy } from '#core/assets/AssetsProxy';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { UIRoot } from '#core/UIRoot';
import { Column, Component, engine, Fill, type Label, prefab, Shapes, Sprite, whole } from '#engine';
import { EUILayers } from '#enums';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { Progress, Text } from '#ui/kit/look';
import { Cover } from '#ui/kit/look/Cover';
import { TouchWall } from '#ui/kit/look/TouchWall';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';

interface LoadingOptions {
  /** Any picture that the player's progress has unlocked. */
  readonly isRandom?: boolean;
  readonly bgName?: string;
}

const USUAL = 'loading09';
/** From this number on, there is text in the picture. */
const FIRST_WITH_TEXT = 10;

/** The pictures up to the player's stage in the campaign. */
function unlocked(): string[] {
  const stageId = dal.fight.currentMapStageData?.infos[0]?.stageId ?? 0;
  const rows = dal.tploader.loadingBgTpl.getLoadingBgList();
  return rows.filter(row => row.stageId() <= stageId).map(row => row.loadingBg() ?? USUAL);
}

function pathOf({ isRandom = false, bgName = USUAL }: LoadingOptions): string {
  const pictures = isRandom ? unlocked() : [];
  const name = pictures[Math.floor(Math.random() * pictures.length)] ?? bgName;
  const path = PathConfig.Loading_bg.setValues(name);
  return Number(name.replace('loading', '')) >= FIRST_WITH_TEXT ? AssetKit.calculateI18nPath(path) : path;
}

/** Seconds for which the curtain waits for its picture: meanwhile the player sees what was there. */
const UNROLL = 0.3;

const layer = () => UIRoot.instance.getLayerNode(EUILayers.LOADING);

/** Covers the game while a large screen is made ready. One serves the whole run; it is made when it is first shown. */
export class LoadingView extends Component {
  background!: Sprite;
  progressBar!: ProgressBarComp;
  loadingText!: Label;
  private readonly _resProxy = new AssetsProxy(this);

  private static get loadingView(): LoadingView | undefined {
    return layer().getComponentInChildren(LoadingView);
  }

  static Show(options: LoadingOptions = {}): void {
    if (!LoadingView.loadingView) layer().addChild(loadingView.make().node);
    LoadingView.OnlyShow();
    LoadingView.UpdateBg(options);
  }

  /** Leaves the picture as it is. */
  static OnlyShow(): void {
    const view = LoadingView.loadingView;
    engine.standstill.showNow();
    if (!view) return;
    view.node.active = true;
    engine.standstill.showWhole(view.node, UNROLL);
  }

  static Hide(): void {
    const view = LoadingView.loadingView;
    if (view) view.node.active = false;
  }

  static Has(): boolean {
    return LoadingView.loadingView?.node.active ?? false;
  }

  /** From 0 to 100. */
  static UpdateProgress(progress: number, text = ''): void {
    const view = LoadingView.loadingView;
    if (!view) return;
    view.progressBar.progress = progress;
    view.loadingText.text = text;
  }

  static UpdateBg(options: LoadingOptions): void {
    const view = LoadingView.loadingView;
    view?._resProxy.LoadImageAsset(BundleDefine.RES_BUNDLE, pathOf(options), view.background);
  }
}

const loadingView = prefab(LoadingView, f => (
  <Fill name="LoadingView" add={<TouchWall />}>
    <Shapes shapes={[{ kind: 'box', fill: color.nightDeep }]} {...whole} />
    <Sprite bind={f.background} path={PathConfig.Loading_bg.setValues(USUAL)} centerX={0} centerY={0} add={<Cover />} />
    <Fill add={<SafeArea />}>
      <Column centerX={0} bottom={60} gap={10}>
        <Text bind={f.loadingText} tone="white" align="center" outlineColor={color.night} outlineWidth={4} />
        <Progress bind={f.progressBar} width={480} color="gold" />
      </Column>
    </Fill>
  </Fill>
));
