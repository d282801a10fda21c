import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Button, Nested, type Node, prefab, type Ref, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import type { GetXuanYuanResponse } from '#protocol/xuanYuan';
import { type Chest, chest } from '#ui/items/boxes/Chest';
import { Alert } from '#ui/kit/alert';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { SuperSpineKit } from '#ui/kit/effect/SuperSpineKit';
import { ListViewItem } from '#ui/kit/list';
import { Tag } from '#ui/kit/look';
import { openAfter } from '#ui/kit/nav';
import { WindowKit } from '#ui/kit/WindowKit';
import { showFigure } from '../../shared/npcFigure';
import { art, CART } from '../art';
import { BOX_DRAWN } from '../rules';
import { chapterLook, keeperImage } from './look';
import { offerWaitingBuffs } from './openNode';
import { nodeItem, XYTMainItem } from './XYTMainItem';

/** A row of the path: a layer by its number, or what lies above and below the layers. */
export type Line = number | 'finalFlag' | 'gate' | 'box' | 'foot';

export const LINE_HEIGHT = 170;
/** The number of layers above the player that are free of clouds. */
const SIGHT = 2;
/** Seconds for which the box stands open before its rewards are requested. */
const OPENING_SECONDS = 0.6;

export class XYTMainLineItem extends ListViewItem<Line, GetXuanYuanResponse> {
  nodes!: Node;
  blockNode!: Node;
  stand!: Sprite;
  keeper!: SuperSpineKit;
  box!: Chest;
  flag!: Sprite;
  cart!: Node;
  gate1!: Button;
  gate2!: Button;
  private _isOpening = false;

  override OnInitItem(lines: readonly Line[], info: GetXuanYuanResponse): void {
    const line = lines[this._index];
    const look = chapterLook();
    const next =
      line === 'gate' && info.status === BOX_DRAWN
        ? dal.tploader.xuanYuanChapterTpl.getChapterTplList(info.stageId, info.chapter + 1)
        : [];
    this.showLayer(typeof line === 'number' ? line : 0, info.infos.length);
    this.stand.node.active = line === 'foot' || line === 'box' || line === 'finalFlag';
    this.stand.picture = art.stand(look, false);
    this.flag.node.active = line === 'finalFlag';
    this.cart.active = line === 'finalFlag' || line === 'foot';
    this.flag.picture = art.flag(look);
    this.keeper.node.active = false;
    if (line === 'foot' && dal.xuanYuan.getCurrentLayer() === 0) showFigure(this.keeper, keeperImage());
    this.box.node.active = line === 'box';
    if (line === 'box') this.showBox(info);
    this.showGate(this.gate1, next.at(0));
    this.showGate(this.gate2, next.at(1));
  }

  private showLayer(layer: number, top: number): void {
    const nodes = dal.xuanYuan.getXuanYuanLayerInfo(layer)?.infos ?? [];
    UpdateLayoutItemList(this.nodes, nodeItem, nodes, (node, info) =>
      node.getComponent(XYTMainItem)!.init(layer, info, layer === top),
    );
    this.blockNode.active = layer > dal.xuanYuan.getCurrentLayer() + SIGHT && layer < top;
  }

  private showBox({ status, infos }: GetXuanYuanResponse): void {
    const isReached = dal.xuanYuan.getCurrentLayer() === infos.length;
    const isClaimed = status === BOX_DRAWN;
    if (!this._isOpening) this.box.show('jin', { isReached, isClaimed });
    this.box.getComponent(Button)!.onClick = () => {
      if (!isReached) Alert.show(Locale('xuanYuan.tooFar'));
      else if (!isClaimed && !this._isOpening && !offerWaitingBuffs()) this.openBox();
    };
  }

  /** Opens the box, and claims it. After a refusal or a lost connection it is shut again, and can be tapped. */
  private openBox(): void {
    this._isOpening = true;
    this.box.swingOpen('jin');
    UIRoot.instance.after(OPENING_SECONDS, async () => {
      await claimBox();
      this._isOpening = false;
      const info = dal.xuanYuan.xuanyuanInfo;
      if (this.isValid && info) this.showBox(info);
    });
  }

  private showGate(gate: Button, chapter: tpl.XuanYuanChapterTpl | undefined): void {
    gate.node.active = chapter !== undefined;
    if (chapter)
      gate.onClick = () =>
        WindowKit.instance.OpenWindow(EWindowType.XUAN_YUAN_NEXT_LEVEL, { difficulty: chapter.difficulty() });
  }
}

/** Settles with the answer, or when none will come. */
const claimBox = () =>
  openAfter(
    () => dal.xuanYuan.receiveXuanYuanRewardRequest(),
    dal.xuanYuan.eventManager.evtReceiveXuanYuanRewardUpdate,
    () => undefined,
  );

interface GateProps {
  name: string;
  bind: Ref<Button>;
  x: number;
  animation: string;
  text: string;
}

const Gate = ({ bind, animation, text, ...props }: GateProps) => (
  <Box width={180} height={166} add={<Button bind={bind} />} {...props}>
    <SpineKit path={PathConfig.Spine_XuanYuan_Gate} animation={animation} isLoop={true} floating={true} />
    <Tag text={text} y={-68} />
  </Box>
);

export const lineItem = prefab(XYTMainLineItem, f => (
  <Box width={640} height={LINE_HEIGHT}>
    <Row bindNode={f.nodes} gap={40} />
    <Sprite name="Cover" bindNode={f.blockNode} picture={art.cover()} />
    <Sprite name="Cart" bindNode={f.cart} picture={art.cart()} {...CART} x={206} y={-2} scale={0.58} />
    <Sprite bind={f.stand} y={-46} />
    <SuperSpineKit bind={f.keeper} floating={true} y={-32} scale={0.42} />
    <Sprite bind={f.flag} width={116} height={116} y={22} />
    <Nested of={chest} name="BtnBox" bind={f.box} scale={1.6} y={10} />
    <Gate name="BtnGate1" bind={f.gate1} x={-130} animation="lan" text="#xuanyuan_window_title_10" />
    <Gate name="BtnGate2" bind={f.gate2} x={130} animation="hong" text="#xuanyuan_window_title_9" />
  </Box>
));
