import { equipmentId } from '#content/ids';
import { goods, resource, type Thing, tickets } from '#content/write';
import { EQualityType, ERoleEquipType, EEndlessTowerLayerType as Kind, EHeadResType as Res } from '#enums';

const { BATTLE, EQUIP, BUFF, LUCKY, RECRUIT } = Kind;

/** A kind of layer, or the prize that lies on one. */
export type Storey = Kind | Thing;

interface Lesson {
  /** From the entry up to the layer below the boss. */
  readonly plan: readonly Storey[];
  /** The stage that its people match, and how much of their strength they use. */
  readonly depth: number;
  readonly share: number;
}

const blade = goods(equipmentId(ERoleEquipType.WEAPON, EQualityType.FANTI));

/** The first grades. The tower edition begins in them: the guide counts on their order, and uses what lies there. */
export const lessons: readonly Lesson[] = [
  { depth: 1, share: 0.5, plan: [BATTLE, resource(Res.COIN, 8000), BATTLE, EQUIP, BATTLE, BATTLE] },
  { depth: 2, share: 0.5, plan: [tickets(1), BATTLE, resource(Res.ROLEEXP, 6000), RECRUIT, blade, BUFF] },
  { depth: 4, share: 0.6, plan: [tickets(10), BATTLE, EQUIP, BATTLE, LUCKY, BATTLE] },
];
