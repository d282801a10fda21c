import { piece } from '#art/pieces';
import { space, textSize } from '#art/theme';
import { AssetsProxy } from '#core/assets/AssetsProxy';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { putFirst } from '#core/util/putFirst';
import { Fill, type Label, type Node, prefab, RichText, Row, Sprite } from '#engine';
import { ListView, ListViewItem } from '../list';
import { TipsCard } from '../look/grounds';
import { Tag } from '../look/marks';
import { Shade, Sheet } from '../look/Sheet';
import { Title } from '../look/Text';
import { UIBasePanel } from '../UIBasePanel';

interface VipMessage {
  /** The new level. */
  readonly lv: number;
  finish(): unknown;
}

interface PrivilegeLine {
  readonly isNew: boolean;
  readonly str: string;
}

const NEW = 0x64c267;
const OLD = 0xbfb9dc;

/** A line of the privileges. */
export class VipUpgradeListCell extends ListViewItem<PrivilegeLine> {
  new!: Node;
  tips!: RichText;

  override OnInitItem(list: readonly PrivilegeLine[]): void {
    const { isNew, str } = list[this._index];
    this.new.active = isNew;
    this.tips.color = isNew ? NEW : OLD;
    this.tips.text = str;
  }
}

const vipUpgradeListCell = prefab(VipUpgradeListCell, f => (
  <Row width={420} height={40} gap={space.small}>
    <RichText bind={f.tips} fontSize={textSize.small} bold={true} />
    <Tag bindNode={f.new} text="#common.new" />
  </Row>
));

function privilegesOf(level: number): string[] {
  const text = LocaleDesc(dal.tploader.vipRewardTpl.getVipRewardTpl(level)?.privilge());
  return text ? text.split('\n') : [];
}

/** Congratulates the player on a new VIP level and says what it brings, the news first. */
export class VipUpgradeWindow extends UIBasePanel {
  oldVipLv!: Sprite;
  newVipLv!: Sprite;
  title!: Label;
  scrolView!: ListView<PrivilegeLine>;
  list: PrivilegeLine[] = [];
  private readonly _resProxy = new AssetsProxy(this);
  private _vote: VipMessage | undefined;

  static show(message: VipMessage): void {
    const window = vipUpgradePre.make();
    window.initPageData(message);
    UIRoot.instance.tipsUILayer.addChild(window.node);
  }

  initPageData(message: VipMessage): void {
    this._vote = message;
    const { lv } = message;
    const before = privilegesOf(lv - 1);
    const lines = privilegesOf(lv).map(str => ({ isNew: !before.includes(str), str }));
    this.list = putFirst(lines, ({ isNew }) => isNew);
    this.showLevel(this.oldVipLv, lv - 1);
    this.showLevel(this.newVipLv, lv);
    this.title.text = LocaleFormat('vip.tq.title', lv);
    this.scrolView.InitWithNum(this.list.length, this.list);
  }

  onClick_BtnClose(): void {
    this.onClickclose();
  }

  onClickclose(): void {
    this.node.destroy();
    this._vote?.finish();
  }

  private showLevel(sprite: Sprite, level: number): void {
    this._resProxy.LoadImageAsset(BundleDefine.RES_BUNDLE, PathConfig.Img_VipLv_url.setValues(level), sprite);
  }
}

export const vipUpgradePre = prefab(VipUpgradeWindow, f => (
  <Fill>
    <Shade />
    <Sheet title="#vip.upgradeTitle">
      <Row gap={space.large} justify="center">
        <Sprite bind={f.oldVipLv} height={46} />
        <Sprite path={piece.mark.next} />
        <Sprite bind={f.newVipLv} height={62} />
      </Row>
      <Title bind={f.title} size="heading" tone="gold" align="center" />
      <TipsCard>
        <ListView bind={f.scrolView} m_CellGameObject={vipUpgradeListCell} m_ShrinksTo={120} height={280} />
      </TipsCard>
    </Sheet>
  </Fill>
));
