/*
 * Shows the player a new VIP level: the pictures of the level before and the new one, and below
 * them the list of privileges. `show` makes the window and lets `initPageData` fill it from the
 * message before it goes on the tips layer. It stays until it is closed; that destroys the node
 * and finishes the message, so the queue can go on.
 */
import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { AssetsProxy } from '#core/assets/AssetsProxy';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { Fill, type Label, prefab, Row, Sprite } from '#engine';
import { ListView } from '../../list';
import { Shade, Sheet, TipsCard } from '../../look';
import { UIBasePanel } from '../../UIBasePanel';
import type { MessageVipUpgrade } from '../messages';
import { type PrivilegeLine, vipUpgradeListCell } from './VipUpgradeListCell';

/** The player has reached a VIP level: what it brings, the new privileges first. */
export class VipUpgradeWindow extends UIBasePanel {
  oldVipLv!: Sprite;
  newVipLv!: Sprite;
  title!: Label;
  scrolView!: ListView;
  list: readonly PrivilegeLine[] = [];
  readonly resProxy = new AssetsProxy(this);
  private _vote: MessageVipUpgrade | undefined;

  static show(message: MessageVipUpgrade): void {
    const window = vipUpgradeWindow.make();
    window.initPageData(message);
    UIRoot.instance.tipsUILayer.addChild(window.node);
  }

  initPageData(message: MessageVipUpgrade): void {
    this._vote = message;
    const { lv } = message;
    // The message carries the new level alone, so the one before is taken to be `lv - 1`.
    this.showLevel(this.oldVipLv, lv - 1);
    this.showLevel(this.newVipLv, lv);
    this.title.text = LocaleFormat('vip.tq.title', lv);
    // Privileges are compared by their whole text, so a line with just a different number counts
    // as new. Both filters keep the table's order: A, B before and A, C, B now give C, A, B.
    const known = new Set(privilegesOf(lv - 1));
    const lines = privilegesOf(lv).map(str => ({ isNew: !known.has(str), str }));
    this.list = [...lines.filter(line => line.isNew), ...lines.filter(line => !line.isNew)];
    this.scrolView.InitWithNum(this.list.length, this.list);
  }

  onClickclose(): void {
    this.node.destroy();
    this._vote?.finish();
  }

  onClick_BtnClose(): void {
    this.onClickclose();
  }

  private showLevel(sprite: Sprite, level: number): void {
    this.resProxy.LoadImageAsset(BundleDefine.RES_BUNDLE, PathConfig.Img_VipLv_url.setValues(level), sprite);
  }
}

/** The table keeps line breaks as they are written in code. */
function privilegesOf(level: number): string[] {
  // A level without a row or a text gives an empty list; if that is the level before, all lines of
  // the new one count as new. The separator is a backslash and the letter n, two characters, not a
  // real line break.
  const { vipRewardTpl, desTpl } = dal.tploader;
  const row = vipRewardTpl.getVipRewardTpl(level);
  const text = row && desTpl.getDesc(row.privilge());
  return text ? text.split('\\n') : [];
}

export const vipUpgradeWindow = prefab(VipUpgradeWindow, f => (
  <Fill>
    <Shade />
    <Sheet bindTitle={f.title}>
      <Row gap={space.medium} justify="center">
        <Sprite bind={f.oldVipLv} scale={1.4} />
        <Sprite path={piece.mark.next} />
        <Sprite bind={f.newVipLv} scale={1.4} />
      </Row>
      <TipsCard height={320}>
        <ListView bind={f.scrolView} m_CellGameObject={vipUpgradeListCell} grow={1} />
      </TipsCard>
    </Sheet>
  </Fill>
));
