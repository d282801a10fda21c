import { beforeEach, expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { ELangType, EUILayers } from '#enums';
import { startEngine, text } from '#testing';
import { LoadingView } from './LoadingView';

const rows = [
  [0, 'loading01'],
  [105, 'loading12'],
  [900, 'loading03'],
].map(([stageId, loadingBg]) => ({ stageId: () => stageId, loadingBg: () => loadingBg }));

beforeEach(() => {
  startEngine();
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  dal.compose({});
  const members = { tploader: { loadingBgTpl: { getLoadingBgList: () => rows } }, fight: {} };
  Object.assign(dal, members);
  return () => {
    vi.restoreAllMocks();
    for (const member of Object.keys(members)) delete (dal as unknown as Record<string, unknown>)[member];
  };
});

const picture = () =>
  UIRoot.instance.getLayerNode(EUILayers.LOADING).getComponentInChildren(LoadingView)!.background.path;

test('nothing happens before the view is first shown', () => {
  LoadingView.OnlyShow();
  LoadingView.UpdateProgress(50);
  LoadingView.Hide();
  expect(LoadingView.Has()).toBe(false);
  LoadingView.Show();
  LoadingView.UpdateProgress(50, '山门已开');
  expect([LoadingView.Has(), picture(), text('LoadingView')]).toEqual([true, 'bg/loading/loading09', '山门已开']);
  LoadingView.Hide();
  expect(LoadingView.Has()).toBe(false);
  LoadingView.OnlyShow();
  expect(LoadingView.Has()).toBe(true);
});

test('pictures with text come in the language, random ones as far as the player has come', () => {
  UserDefault.setNumberForKey('langType', ELangType.TW);
  LoadingView.Show({ bgName: 'loading12' });
  expect(picture()).toBe('i18n/TW/bg/loading/loading12');
  const shown = () =>
    [0, 0.4, 0.99].map(random => {
      vi.spyOn(Math, 'random').mockReturnValue(random);
      LoadingView.UpdateBg({ isRandom: true });
      return picture();
    });
  expect(new Set(shown())).toEqual(new Set(['bg/loading/loading01']));
  Object.assign(dal.fight, { currentMapStageData: { infos: [{ stageId: 105 }] } });
  expect(new Set(shown())).toEqual(new Set(['bg/loading/loading01', 'i18n/TW/bg/loading/loading12']));
});
