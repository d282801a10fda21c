import { roleIdeas, skillsOfRoles } from '../battle';
import { amongOthers, foe, type Npc } from '../bosses/foes';
import { attributesAt } from '../roles/growth';
import { levelAt, qualityAt } from '../stage/pace';

/** Somebody lent for a fight, as strong as a player's own people at a stage of the road. */
export function guest(id: number, roleId: number, stage: number): Npc {
  const idea = roleIdeas.find(one => one.id === roleId);
  if (!idea) throw new Error(`Nobody can lend ${roleId}`);
  const [level, quality] = [levelAt(stage), qualityAt(stage)];
  const { skill, passiveSkill } = skillsOfRoles.get(roleId)!;
  return {
    id,
    roleId,
    level,
    quality,
    camp: idea.camp,
    skill,
    passiveSkill,
    attribute: attributesAt(idea, level, quality),
    desc: idea.idea.split('：').at(-1),
  };
}

/** A fight to which the player brings nobody. */
export interface Cast {
  /** Roles lent to the player. The first one already stands in the middle of the front. */
  readonly lent: readonly number[];
  /** Places that are open, from 1: three in front and three behind. */
  readonly places: readonly number[];
  /** The six places of the others, with their head in the middle of the front. */
  readonly foes: readonly number[];
  /** Strength of the foes as a share of the usual: so high that it matters who stands where. */
  readonly strength: number;
}

const Middle = 2;
const FoesFrom = 50;

/**
 * Returns the npcs of both sides, and the fields by which rows name them. `first` is the first of a hundred free ids.
 */
export function stagedFight(first: number, stage: number, { lent, foes, strength }: Cast) {
  const guests = lent.map((roleId, i) => guest(first + i, roleId, stage));
  const others = foes.map((roleId, i) =>
    roleId
      ? amongOthers(foe(first + FoesFrom + i, { roleId, stage, isBoss: i === Middle - 1, share: strength }))
      : undefined,
  );
  return {
    people: [...guests, ...others.filter(npc => npc !== undefined)],
    foes: others.map(npc => npc?.id ?? 0),
    choice: guests.slice(1).map(({ id }) => id),
    fixed: `${first}_${Middle}`,
  };
}
