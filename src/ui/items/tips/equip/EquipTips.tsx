/*
 * Shows a piece of equipment on a floating card, from one of two sources. If the request carries a
 * record of an owned piece, the card takes the attributes, resonance and hardening from it;
 * otherwise it shows only what the table says. The parts for owned pieces start hidden in the
 * prefab and are switched on one by one as the record proves to have them. The card is filled
 * before it is shown, since its height decides where it goes.
 */
import { getRoleEquipColorLight } from '#art/roleColors';
import { color, space } from '#art/theme';
import { elements } from '#config/elements';
import { AttrInfo, ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, clamp, Fill, type Label, type Node, type NodeProps, prefab, Row, type Vec2 } from '#engine';
import { EHeadResType } from '#enums';
import type { RoleEquipInfo } from '#roles/records';
import { Dimming, Divider, Text, TipsCard, Title } from '#ui/kit/look';
import { Icon, type ItemIcon } from '../../icon';
import type { TipsRequest } from '../../TipsRequest';
import { FloatingTips } from '../FloatingTips';
import { showAttributes } from './attributeLines';
import { EquipHardeningAttrItem, equipHardeningAttrItem } from './hardeningLines';

/** The card keeps to what every screen shows. */
const BASE_SIZE = { width: 640, height: 1136 };
/**
 * Raises the card above the tapped place. The panel has as much empty space at its top, so that nothing leaves the
 * screen.
 */
const LIFT = 30;

/** A piece of equipment: as its table has it, or as somebody owns it. */
export class EquipTips extends FloatingTips {
  itemIcon!: ItemIcon;
  equipName!: Label;
  equipTuplbl!: Label;
  lv!: Label;
  upgrade!: Label;
  content!: Node;
  xilianNode!: Node;
  gongmingLbl!: Label;
  insAttrTitle!: Node;
  intensifyAttrsNode!: Node;

  /**
   * The place in the request goes to showAt, which calls the placeFor of this class instead of the
   * one of the base.
   */
  static openEquipTips(request: TipsRequest): void {
    const tips = equipTips.make();
    tips.updatePageView(request);
    tips.showAt(request.pos);
  }

  /**
   * Sets the lower edge of the panel on the tap, keeps it within the base size, and adds the lift
   * last. A panel of 430 by 500 has reaches of 105 and 318. A tap at y = 100 wants 350, is held at
   * 318 and ends at 348; its top is then 30 beyond the base height, which is just the empty
   * padding.
   */
  protected override placeFor({ x, y }: Vec2): Vec2 {
    const { width, height } = this.panel;
    const reachX = (BASE_SIZE.width - width) / 2;
    const reachY = (BASE_SIZE.height - height) / 2;
    return { x: clamp(x, -reachX, reachX), y: clamp(y + height / 2, -reachY, reachY) + LIFT };
  }

  private updatePageView({ itemData }: TipsRequest): void {
    // This decides between the two kinds of card: undefined means a piece from the table.
    const equip = itemData.options?.roleEquipOptions?.roleEquipInfo;
    const options = equip && { roleEquipOptions: { roleEquipInfo: equip } };
    // The id of the record wins over the one in the request. Of the request's options only the
    // record is passed on.
    const item = new ItemIconParamsInfo(EHeadResType.GOODS, equip?.id ?? itemData.itemId, 1, options);
    const row = item.toItem?.roleEquip();
    const place = Locale(`equip_pos_${row?.pos()}`);
    this.itemIcon.updateView(item);
    this.equipName.text = item.name;
    this.equipName.color = getRoleEquipColorLight(item.localQuality);
    // An owned piece has its place set into a longer text; one from the table shows the place
    // alone.
    this.equipTuplbl.text = equip ? LocaleFormat('equip_info1', place) : place;
    this.lv.text = LocaleFormat('equip_info2', item.localQuality);
    // The attributes of the table, turned into the type that the lines take. They are shown only
    // without a record.
    const bare = elements(row, 'baseAttribute').map(one => new AttrInfo(one.id(), one.value()));
    showAttributes(this.content, equip ? [...equip.equipAttr.values()] : bare);
    // The rest needs a record. For a piece from the table, the upgrade line, the resonance and the
    // entries keep the hidden state of the prefab.
    if (!equip) return;
    this.showResonance(equip);
    if (equip.getEquipCanStrength()) this.showHardening(equip);
  }

  /**
   * Without a bonus it returns before the part is switched on, so no empty line shows. The name
   * comes from the row of the resonance, the value from the piece.
   */
  private showResonance(equip: RoleEquipInfo): void {
    const bonus = equip.getEquipResonInfo();
    if (!bonus) return;
    const resonance = dal.tploader.roleEquipResonanceTpl.getRoleResonanceTplForID(equip.resonateId);
    this.xilianNode.active = true;
    // The name also serves as the beginning of a piece's name, and ends in a dot for that.
    const name = LocaleDesc(resonance?.name()).replace(/·$/, '');
    // A name that ends in a dot loses it, and the value stands before the attribute: a bonus of 5
    // on Attack reads "+5Attack" after the colon.
    this.gongmingLbl.text = `${name}：+${bonus.valueStr}${bonus.name}`;
  }

  private showHardening(equip: RoleEquipInfo): void {
    this.upgrade.node.active = true;
    this.upgrade.text = `${Locale('equip_game_154')}：${equip.level}`;
    // No more entries than the piece has default hardening attributes: of five ids and a length of
    // three, the first three are shown. Fewer ids are all shown.
    const entryIds = equip.entryIds.slice(0, equip.getEquipIntensifyAttrDefalut().length);
    // The heading and the column share one test, so that a heading never stands over nothing.
    this.insAttrTitle.active = this.intensifyAttrsNode.active = entryIds.length > 0;
    // The last argument marks each entry as open, which makes the line read the number as an entry
    // id and not as a level.
    UpdateLayoutItemList(this.intensifyAttrsNode, equipHardeningAttrItem, entryIds, (node, entryId) =>
      node.getComponent(EquipHardeningAttrItem)!.updateView(entryId, equip, false),
    );
  }
}

/** Begins a part of a card of dark silk. */
export const Section = ({ text, ...props }: NodeProps & { text: string }) => (
  <Row gap={space.small} {...props}>
    <Text text={text} size="small" tone="light" bold={true} />
    <Divider grow={1} />
  </Row>
);

/**
 * The panel that gets placed is the outer column with the empty strip of LIFT at its top; the
 * visible card is inside it. Changing the padding without placeFor would break the fit at the
 * upper edge.
 */
export const equipTips = prefab(EquipTips, f => (
  <Fill>
    <Dimming />
    <Column bindNode={f.panel} width={430} padding={[LIFT, 0, 0, 0]}>
      <TipsCard>
        <Row gap={space.medium}>
          <Icon bind={f.itemIcon} scale={0.8} />
          <Column grow={1} gap={2}>
            <Title bind={f.equipName} size="heading" />
            <Row gap={space.medium}>
              <Text bind={f.equipTuplbl} size="small" tone="white" />
              <Text bind={f.lv} size="small" tone="white" />
            </Row>
            <Text bind={f.upgrade} size="small" tone="light" active={false} />
          </Column>
        </Row>
        <Section text="#tips.baseAttributes" />
        <Column name="attributes" bindNode={f.content} gap={space.tight} />
        <Column bindNode={f.xilianNode} padding={[0, space.tight, 0, space.tight]} active={false}>
          <Text bind={f.gongmingLbl} color={color.cinnabarLight} />
        </Column>
        <Section bindNode={f.insAttrTitle} text="#tips.hardeningAttributes" active={false} />
        <Column name="entries" bindNode={f.intensifyAttrsNode} gap={2} active={false} />
      </TipsCard>
    </Column>
  </Fill>
));
