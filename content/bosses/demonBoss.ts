import { EAttributeType as Attr, EHeadResType as Res } from '#enums';
import { roleIdeas } from '../battle';
import type { Row, Rows } from '../compiler/Feature';
import { firstId, Item, spiritBody } from '../ids';
import { attributesAt } from '../roles/growth';
import { levelAt, qualityAt } from '../stage/pace';
import { goods, resource, rounded, series, type Thing } from '../write';
import { foe, type Npc } from './foes';

/** Bosses that nobody can beat in one go: what counts is how much they have suffered. */
const Endless = 400;
/** High resistance of these bosses to everything that would make them lose turns. */
const unmoved = [Attr.RESIST_STUN_PC, Attr.RESIST_SILENCE_PC, Attr.RESIST_FREEZE_PC, Attr.RESIST_BEWITCHING_PC].map(
  id => ({ id, value: 8000 }),
);

export function endlessFoe(id: number, roleId: number, depth: number): Npc {
  const boss = foe(id, { roleId, stage: depth, isBoss: true });
  return {
    ...boss,
    lifebarNum: 99,
    attribute: [
      ...boss.attribute!.map(one => (one.id === Attr.BLOOD ? { ...one, value: one.value! * Endless } : one)),
      ...unmoved,
    ],
  };
}

const strikers = [1003, 1013, 1025];
const Turns = 20;

/** Estimates the damage that a usual line-up deals in a whole fight, from the force of its strikers alone. */
export function damageAt(depth: number): number {
  const forces = strikers.map(roleId => {
    const idea = roleIdeas.find(({ id }) => id === roleId)!;
    return attributesAt(idea, levelAt(depth), qualityAt(depth)).find(({ id }) => id === Attr.FORCE)!.value;
  });
  return Turns * forces.reduce((sum, force) => sum + force, 0);
}

/** A step for each share of such a fight; the last ones take several. */
export const steps = (
  depth: number,
  rewards: (step: number) => Thing[],
): NonNullable<Row<'demonBoss'>['damageReward']> =>
  [0.1, 0.3, 0.6, 1, 1.5, 2.5, 4, 6, 9, 13].map((share, i) => ({
    damage: rounded(share * damageAt(depth)),
    rewards: rewards(i + 1),
  }));

const seasons = [2211, 2212, 2213, 2214];
/** Players are sorted by how far they have come. */
const depths = [30, 65, 100];
/** In the middle of the front there is room for it. */
const BossPlace = 2;

const all = seasons.flatMap((roleId, season) =>
  depths.map((depth, i) => ({ bossId: 10 * (season + 1) + i + 1, layer: i + 1, roleId, depth })),
);

const npcId = (bossId: number) => firstId.boss + 50_000 + bossId;

export const demons: Rows<'npcInstance'> = all.map(({ bossId, roleId, depth }) =>
  endlessFoe(npcId(bossId), roleId, depth),
);

export const demonBoss: Rows<'demonBoss'> = all.map(({ bossId, layer, depth }) => {
  const damageReward = steps(depth, step => [
    resource(Res.LING_SHI, 20 * step),
    goods(Item.AWAKENING_STONE, Math.ceil((step * layer) / 4)),
    goods(Item.HARDENING_STONE, 5 * step * layer),
  ]);
  return {
    bossId,
    layer,
    npcId: series(1, 6, place => (place === BossPlace ? npcId(bossId) : 0)).join(),
    bossIndex: BossPlace,
    damageReward,
    damageIcon: damageReward.map(({ damage }) => ({ damage })),
  };
});

/** The last place of each prize. */
const places = [1, 2, 3, 10, 20, 50, 100, 300, 1000, 9999];

export const demonBossLayerRank: Rows<'demonBossLayerRank'> = depths.flatMap((_, i) =>
  places.map((rank, k) => ({
    id: 100 * (i + 1) + k + 1,
    layer: i + 1,
    rank,
    reward: [
      resource(Res.LING_SHI, 100 * (places.length - k) * (i + 1)),
      ...(k < 3 ? [goods(spiritBody(0, 7 - k))] : []),
      goods(Item.AWAKENING_STONE, (places.length - k) * (i + 1)),
    ],
  })),
);
