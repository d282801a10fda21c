import { piece, qualityBack, qualityBox } from '#art/pieces';
import { color, readableScale } from '#art/theme';
import { type ItemIconOptions, ItemIconParamsInfo, type RoleEquipIconOptions } from '#config/values';
import { AssetKit } from '#core/assets/AssetKit';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { FormatResourceAmount } from '#core/text/FormatCommonNum';
import { onePerRun } from '#core/util/onePer';
import { Box, Component, engine, type Fields, type Label, type Node, prefab, Sprite, type Touch } from '#engine';
import { type EHeadResType, EItemType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { isPieces } from '../itemUse';
import { tipsRequest } from '../TipsRequest';
import { AnimatedFrame } from './AnimatedFrame';
import { art } from './art';
import { destinyGridLayer } from './DestinyGridLayer';
import { equipFrame } from './frames';
import { type ItemIconRoleEquipLayer, itemIconRoleEquipLayer } from './ItemIconRoleEquipLayer';
import { type ItemIconRoleLayer, itemIconRoleLayer } from './ItemIconRoleLayer';
import { type ItemIconStatus, itemIconStatus } from './ItemIconStatus';
import { LazyLayer } from './LazyLayer';
import { ICON_SIZE, IconText, LEVEL_FONT, SMALL, showLevel } from './parts';
import { pictureOf } from './pictureOf';
import { completeOptions, tileOf } from './records';
import { skyBookLayer } from './SkyBookLayer';

export interface IconEntry {
  readonly type: EHeadResType;
  readonly id?: number;
  readonly amount?: number;
  readonly opt?: ItemIconOptions;
}

/** The layers over the picture and its frame, from the bottom up. */
enum Depth {
  KIND = 1,
  EFFECT,
  STATUS,
  TEXT,
}

/** Kinds without an amount: each of their items is one of its own. */
const UNCOUNTED = [EItemType.ROLE_EQUIP, EItemType.DESTINY, EItemType.SKY_BOOK];

/** A portrait has a ground of its own: the colour of the quality must show round it. */
const PORTRAIT_SIZE = 88;
const HEAD_FRAME_SIZE = 82;
/** A thing stands free within the rim; only a tip may reach over it. */
const THING_SIZE = 98;
const sizes: readonly (readonly [folder: string, side: number])[] = [
  [PathConfig.Img_Head.replace('{0}', ''), PORTRAIT_SIZE],
  [PathConfig.Img_HeadFrame.replace('{0}', ''), HEAD_FRAME_SIZE],
];
const sizeOf = (path: string): number => sizes.find(([folder]) => path.startsWith(folder))?.[1] ?? THING_SIZE;

/** A silhouette in the hole of a head's frame. */
const sitter = prefab(Sprite, () => <Sprite picture={art.sitter()} width={66} height={66} />);

const warnedOf = onePerRun(() => new Set<string>());

function warnOfUnknown({ type, itemId }: ItemIconParamsInfo): void {
  const thing = `${type}_${itemId}`;
  if (!warnedOf().has(thing)) console.warn(`An icon shows ${thing}, which no table knows`);
  warnedOf().add(thing);
}

/**
 * Shows an item, a role or a resource. Its node is as large as what is seen, whatever the record's scale, so that rows
 * and grids place it rightly; a name hangs below it.
 */
export class ItemIcon extends Component {
  /** For records that name no scale. */
  defaultScale = 1;
  /** The scale of the cell around it. Levels are written larger in a small one. */
  outerScale = 1;
  /** All that is drawn, at the record's scale. */
  face!: Node;
  qualityBg!: Sprite;
  icon!: Sprite;
  qualityBox!: Sprite;
  /** Marks pieces. */
  shard!: Sprite;
  amountLabel!: Label;
  levelLabel!: Label;
  nameLabel!: Label;
  red!: Node;
  private _itemData: ItemIconParamsInfo | undefined;
  private _isDrawn = false;
  private _listensToTaps = false;
  private readonly _sitter = new LazyLayer(sitter, () => this.qualityBg.node, 0);
  private readonly _role = new LazyLayer(itemIconRoleLayer, () => this.face, Depth.KIND);
  private readonly _equip = new LazyLayer(itemIconRoleEquipLayer, () => this.face, Depth.KIND);
  private readonly _grid = new LazyLayer(destinyGridLayer, () => this.face, Depth.KIND);
  private readonly _book = new LazyLayer(skyBookLayer, () => this.face, Depth.KIND);
  private readonly _frame = new AnimatedFrame(() => this.face, Depth.EFFECT);
  private readonly _status = new LazyLayer(itemIconStatus, () => this.face, Depth.STATUS);

  /** The caller gives its node a parent. */
  static create(): ItemIcon {
    return itemIcon.make();
  }

  get itemData(): ItemIconParamsInfo | undefined {
    return this._itemData;
  }

  get roleLayer(): ItemIconRoleLayer {
    return this._role.layer;
  }

  get roleEquipLayer(): ItemIconRoleEquipLayer {
    return this._equip.layer;
  }

  get iconStatus(): ItemIconStatus {
    return this._status.layer;
  }

  /** A new icon draws the record in its first frame, with whatever was changed in it until then. */
  init(record: ItemIconParamsInfo): void {
    this._itemData = record;
    if (this._isDrawn || this.isStarted) this.resetView();
    else this.fit(record);
  }

  updateView(record = this._itemData): void {
    this._itemData = record;
    this.resetView();
  }

  /** For callers that keep no records: the icon uses its own one again. */
  updateViewV2({ type, id, amount, opt }: IconEntry): ItemIconParamsInfo {
    const record = this._itemData ?? new ItemIconParamsInfo(type);
    record.resetParamsInfo(type, id, amount, opt);
    this.updateView(record);
    return record;
  }

  /** Draws the record again, after its options were changed. */
  resetView(): void {
    const record = this._itemData;
    if (!record) return;
    this._isDrawn = true;
    completeOptions(record);
    this.fit(record);
    const isKnown = this.drawPicture(record);
    this.drawLayers(record);
    this.drawTexts(record);
    this.listenToTaps(isKnown && Boolean(record.options?.canTouch || record.options?.customTouch));
  }

  protected override start(): void {
    if (!this._isDrawn) this.resetView();
  }

  private get shownScale(): number {
    return this.face.scale * this.outerScale;
  }

  /** Which piece the tips of equipment tell about; without it they show the bare item. */
  protected pieceForTips(record: ItemIconParamsInfo): RoleEquipIconOptions | undefined {
    return record.options?.roleEquipOptions;
  }

  private fit({ options }: ItemIconParamsInfo): void {
    const scale = options?.scale || this.defaultScale;
    this.face.scale = scale;
    this.node.setSize(ICON_SIZE * scale, ICON_SIZE * scale);
  }

  /** Shows the picture. Returns whether the tables know the thing. */
  private drawPicture(record: ItemIconParamsInfo): boolean {
    const path = pictureOf(record);
    const tile = tileOf(record);
    const item = record.toItem;
    if (path) this.icon.path = path;
    else {
      this.icon.picture = art.unknown();
      warnOfUnknown(record);
    }
    const side = sizeOf(path);
    this.icon.node.setSize(side, side);
    this.qualityBg.path = qualityBack(...tile);
    this.icon.node.active = this.qualityBg.node.active = !isGrid(record);
    this.qualityBox.node.active = !record.toRole && !isGrid(record);
    this.qualityBox.path =
      item?.type() === EItemType.ROLE_SOUL
        ? AssetKit.calculateI18nPath(PathConfig.Img_RolePieceFrame.setValues(record.localQuality))
        : qualityBox(...tile);
    this.shard.node.active = item !== null && isPieces(item);
    if (this.shard.node.active) this.shard.picture = art.shard(tile[0]);
    return path !== '';
  }

  private drawLayers(record: ItemIconParamsInfo): void {
    const { iconStatus, effectInfo, roleEquipOptions, showRed = false } = record.options ?? {};
    const item = record.toItem;
    const tile = tileOf(record);
    const isEquip = item?.type() === EItemType.ROLE_EQUIP;
    this._sitter.shownIf(item?.type() === EItemType.HEAD);
    if (hasRoleLayer(record) && !this._role.isMade && engine.isLate) this.drawRoleLater();
    else this.drawRole(record);
    this._equip.shownIf(isEquip)?.updateView(roleEquipOptions, tile, this.shownScale);
    this._grid.shownIf(isGrid(record))?.updateView(record.options?.roleDestinyGridOptions);
    this._book.shownIf(item?.type() === EItemType.SKY_BOOK)?.updateView(record.options?.roleSkyBookOptions, tile);
    this._status.shownIf(iconStatus !== undefined)?.setData(iconStatus, tile, this.shownScale);
    this.red.active = showRed;

    const worn = isEquip ? roleEquipOptions?.roleEquipInfo : undefined;
    const ownFrame = item && worn ? equipFrame(item.quality(), worn.isLevelFull) : undefined;
    this._frame.play(effectInfo && !iconStatus?.hadDraw ? effectInfo : ownFrame);
  }

  private drawRole(record: ItemIconParamsInfo): void {
    this._role.shownIf(hasRoleLayer(record))?.updateView(record, this.shownScale);
  }

  /** A screen may bring dozens of roles at once, and this layer is most of the work for each. */
  private drawRoleLater(): void {
    const draw = async () => this.isValid && this._itemData && this.drawRole(this._itemData);
    engine.pending.track('the layer of a role', engine.platform.inTurn(draw));
  }

  private drawTexts(record: ItemIconParamsInfo): void {
    const { showName = false, showAmount = false, level, roleOptions } = record.options ?? {};
    this.nameLabel.node.active = showName;
    if (showName) this.nameLabel.text = record.name;

    const isCounted = showAmount || (record.amount > 1 && !UNCOUNTED.includes(record.toItem?.type() ?? EItemType.NONE));
    this.amountLabel.node.active = isCounted;
    this.amountLabel.fontSize = this.face.scale < SMALL ? 34 : 25;
    if (isCounted) this.amountLabel.text = FormatResourceAmount(record.amount);

    showLevel(this.levelLabel, hasRoleLayer(record) ? 0 : level, roleOptions?.isArea);
    this.levelLabel.node.parent!.scale = readableScale(LEVEL_FONT, this.shownScale);
  }

  /** An icon that does nothing with a tap leaves it to what lies below. */
  private listenToTaps(listens: boolean): void {
    if (listens === this._listensToTaps) return;
    this._listensToTaps = listens;
    if (listens) this.node.on('touchEnd', this.tap, this, true);
    else this.node.off('touchEnd', this.tap, this, true);
  }

  private tap({ isDrag }: Touch): void {
    const record = this._itemData;
    if (!record || isDrag) return;
    const { canTouch, customTouch } = record.options ?? {};
    if (canTouch && record.toRole) {
      WindowKit.instance.OpenWindow(EWindowType.RECRUIT_ROLE_INFO, { config: record.toRole });
      return;
    }
    if (canTouch) dal.goods.openItemTips(tipsRequest(record, this.node.worldPosition, this.pieceForTips(record)));
    if (customTouch) engine.input.onTap(this.node, () => customTouch(record), 'once');
  }
}

/** Whether the thing is a destiny grid, of which its own layer draws everything. */
const isGrid = ({ toItem }: ItemIconParamsInfo): boolean => toItem?.type() === EItemType.DESTINY;

const hasRoleLayer = ({ toRole, toItem }: ItemIconParamsInfo): boolean =>
  toRole !== null || (toItem?.type() === EItemType.PJ_DOG && toItem.spiritBody() !== null);

export const iconLayout = (f: Fields<ItemIcon>) => (
  <Box width={ICON_SIZE} height={ICON_SIZE}>
    <Box name="face" bindNode={f.face} width={ICON_SIZE} height={ICON_SIZE}>
      <Sprite bind={f.qualityBg} width={ICON_SIZE} height={ICON_SIZE} />
      <Sprite bind={f.icon} width={ICON_SIZE} height={ICON_SIZE} />
      <Sprite bind={f.qualityBox} width={ICON_SIZE} height={ICON_SIZE} />
      <Sprite bind={f.shard} x={-38} y={39} width={38} height={38} active={false} />
      <Sprite path={piece.mark.level} x={22} y={39} width={62} height={26} priority={Depth.EFFECT} active={false}>
        <IconText bind={f.levelLabel} fontSize={LEVEL_FONT} width={60} height={28} align="center" overflow="shrink" />
      </Sprite>
      <IconText
        name="amount"
        bind={f.amountLabel}
        fontSize={25}
        x={-11}
        y={-35}
        width={122}
        height={46}
        align="right"
        overflow="shrink"
        priority={Depth.TEXT}
        active={false}
      />
      <IconText
        name="name"
        bind={f.nameLabel}
        color={color.ink}
        outlineColor={color.paper}
        y={-76}
        outlineWidth={3}
        width={ICON_SIZE}
        height={32}
        align="center"
        overflow="shrink"
        active={false}
      />
      <Sprite
        name="red"
        bindNode={f.red}
        path={piece.mark.red_dot}
        x={48}
        y={48}
        priority={Depth.TEXT}
        active={false}
      />
    </Box>
  </Box>
);

export const itemIcon = prefab(ItemIcon, iconLayout);
