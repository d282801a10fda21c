import { glyphPicture } from '#art/glyphPicture';
import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale } from '#core/text/Locale';
import { Box, Button, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EXuanYuanEventType as Kind } from '#enums';
import type { XuanYuanEventInfo } from '#protocol/xuanYuan';
import { bob } from '#ui/kit/effect/bob';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { SuperSpineKit } from '#ui/kit/effect/SuperSpineKit';
import { Text } from '#ui/kit/look';
import { showFigure } from '../../shared/npcFigure';
import { art } from '../art';
import { ENodeStatus, isFight } from '../rules';
import { chapterLook, keeperImage } from './look';
import { isCutOff, openNode } from './openNode';

interface Service {
  /** The animation that stands on the layer. Without one, a figure does. */
  readonly animation?: string;
  readonly plate: number;
  readonly outline: number;
}

const SHOP: Service = { animation: 'shangdian', plate: 2, outline: 0xaa1d23 };

const services: { readonly [Type in Kind]?: Service } = {
  [Kind.ADDHP]: { animation: 'quanyan', plate: 1, outline: 0x357f68 },
  [Kind.SHOP]: SHOP,
  [Kind.CHALLENGE_SHOP]: SHOP,
  [Kind.NPC]: { plate: 3, outline: 0x1b67a9 },
  [Kind.REVIVE]: { animation: 'tishenwawa', plate: 4, outline: 0x8e3ea4 },
};

/** The sign beside the power of a fight that is not the usual one. */
const signs = { [Kind.TWOMONSTER]: 'crossedSwords', [Kind.CHALLENGE_REWARD]: 'chest' } as const;

const BOB = { height: 8, seconds: 0.5 };

/** A node: its stand, the ways up from it, and whoever waits on it. */
export class XYTMainItem extends Component {
  button!: Button;
  stand!: Sprite;
  leftLink!: Sprite;
  rightLink!: Sprite;
  centreLink!: Sprite;
  light!: Node;
  figure!: SuperSpineKit;
  icon!: SpineKit;
  plate!: Sprite;
  nameLabel!: Label;
  powerPanel!: Node;
  powerLabel!: Label;
  sign!: Sprite;
  bossMark!: Node;
  arrow!: Node;

  protected override onLoad(): void {
    bob(this.arrow, BOB.height, BOB.seconds);
  }

  init(layer: number, info: XuanYuanEventInfo, isTop: boolean): void {
    const place = { layer, pos: info.pos };
    const ahead = layer - dal.xuanYuan.getCurrentLayer();
    const isLost = info.status === ENodeStatus.CLOSED || isCutOff(place);
    const isHere = ahead === 0 && info.status === ENodeStatus.TAKEN;
    const stillSells = info.type === Kind.CHALLENGE_SHOP && ahead <= 0 && !isHere;
    this.node.name = `Node${layer}_${info.pos}`;
    this.button.onClick = () => openNode(place);
    this.showStand(layer, info.pos, isLost);
    this.centreLink.node.active = isTop;
    for (const part of [this.figure.node, this.icon.node, this.plate.node, this.powerPanel, this.bossMark])
      part.active = false;
    this.arrow.active = ahead === 1 && !isLost;
    this.light.active = isHere;
    if (isHere) showFigure(this.figure, keeperImage());
    else if ((ahead > 0 && !isLost) || stillSells) this.showEvent(info, isTop);
  }

  private showStand(layer: number, pos: number, isLost: boolean): void {
    const look = chapterLook();
    const { left, right } = dal.xuanYuan.getChainActive(layer, pos);
    this.stand.picture = art.stand(look, isLost);
    this.leftLink.picture = this.rightLink.picture = this.centreLink.picture = art.link(look);
    this.leftLink.node.active = left && !isLost;
    this.rightLink.node.active = right && !isLost;
  }

  private showEvent({ type, npcId, arrayId }: XuanYuanEventInfo, isTop: boolean): void {
    const { xuanYuanNpcTpl, xuanyuanNpcArray } = dal.tploader;
    const npc = xuanYuanNpcTpl.getTpl(npcId);
    const service = services[type];
    if (service) this.showService(type, service);
    if (type === Kind.NPC) this.showRole(npc.type());
    if (!isFight(type)) return;
    this.showPower(type, npc.power());
    this.bossMark.active = isTop;
    this.showRole(xuanyuanNpcArray.getLeaderId(arrayId));
  }

  private showRole(roleId: number): void {
    showFigure(this.figure, dal.tploader.roleTpl.getRoleTpl(roleId)?.image() ?? roleId);
  }

  private showService(type: Kind, { animation, plate, outline }: Service): void {
    this.icon.node.active = animation !== undefined;
    if (animation) this.icon.animation = animation;
    this.plate.node.active = true;
    this.plate.path = PathConfig.Img_SKill_Di.setValues(plate);
    this.nameLabel.text = Locale(`xuanyuan_icon_name_${type}`);
    this.nameLabel.outlineColor = outline;
  }

  private showPower(type: Kind, power: number): void {
    this.powerPanel.active = true;
    this.powerLabel.text = FormatCommonNum(power);
    this.sign.picture = glyphPicture(type === Kind.TWOMONSTER || type === Kind.CHALLENGE_REWARD ? signs[type] : 'jian');
  }
}

export const nodeItem = prefab(XYTMainItem, f => (
  <Box width={170} height={166} add={<Button bind={f.button} />}>
    <Sprite bind={f.leftLink} x={-76} y={34} scaleX={-1} />
    <Sprite bind={f.rightLink} x={76} y={34} />
    <Sprite name="WayUp" bind={f.centreLink} y={64} angle={26} />
    <Sprite bind={f.stand} y={-52} />
    <Sprite bindNode={f.light} picture={art.halo()} y={-34} />
    <SuperSpineKit bind={f.figure} floating={true} y={-38} scale={0.42} />
    <SpineKit
      bind={f.icon}
      path={PathConfig.Spine_XuanYuan_Icon}
      animation="quanyan"
      isLoop={true}
      floating={true}
      y={8}
    />
    <Sprite bind={f.plate} width={124} height={32} y={-64}>
      <Text bind={f.nameLabel} size="small" color={color.white} outlineWidth={3} bold={true} wrap={false} />
    </Sprite>
    <Row
      bindNode={f.powerPanel}
      height={30}
      y={-64}
      gap={4}
      padding={[0, 14, 0, 8]}
      add={<Sprite path={piece.mark.time} />}
    >
      <Sprite bind={f.sign} width={28} height={28} />
      <Text bind={f.powerLabel} size="small" tone="light" bold={true} wrap={false} />
    </Row>
    <Sprite name="BossMark" bindNode={f.bossMark} path={piece.mark.boss} x={-62} y={30} />
    <Sprite name="Arrow" bindNode={f.arrow} picture={art.arrow()} y={80} />
  </Box>
));
