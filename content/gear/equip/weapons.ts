import { roleIdeas } from '#content/battle';
import type { Rows } from '#content/compiler/Feature';
import { firstId, Item, piecesOf } from '#content/ids';
import { attributesAt } from '#content/roles/growth';
import { goods, series } from '#content/write';
import { EAttributeType as Attr, type EOutlineType as Outline, EQualityType as Quality } from '#enums';
import { effectLevels, replacedByTaught, taught, taughtEffect, weaponEffect } from './weaponEffects';
import { weaponNames } from './weaponNames';

const Highest = 30;
/** The level at which a role of the quality that brings the weapon usually stands. */
const OwnersLevel = 220;
/** What each level gives of what the owner has by itself. */
const SharePerLevel = 0.008;
const basic = [Attr.BLOOD, Attr.FORCE, Attr.DEFENCE];

const owners = roleIdeas.filter(({ id }) => id in weaponNames);

const soulsFor = (level: number) => 5 + 3 * level;
const piecesFor = (level: number) => 2 + Math.floor(level / 3);

type Weapons = Rows<'roleWeapon'>;

const levels: Weapons['levelList'] = owners.flatMap(role => {
  const outline = role.outline as Exclude<Outline, Outline.NONE>;
  const own = attributesAt(role, OwnersLevel, Quality.YUANYING).filter(({ id }) => basic.includes(id));
  const teaches = (level: number) => role.id === taught.roleId && level === taught.level;
  const effects = effectLevels.map((at, i) => ({ at, id: teaches(at) ? taughtEffect : weaponEffect(outline, i) }));
  return series(0, Highest, level => ({
    id: firstId.equip + 100 * (role.id - 1000) + level,
    weaponID: role.id,
    level,
    ...(level < Highest && {
      fixConsume: [goods(Item.WEAPON_SOUL, soulsFor(level))],
      replaceConsume: [goods(piecesOf(role.id), piecesFor(level))],
    }),
    attrbute: own.map(({ id, value }) => ({ id, value: Math.round(value * SharePerLevel * level) })),
    skillID: effects.find(({ at }) => at === level)?.id,
    serverSkillId: effects.flatMap(({ at, id }) => (at <= level && !teaches(at) ? [id] : [])).join('|'),
    replaceSkillId: role.id === taught.roleId && level >= taught.level ? replacedByTaught : undefined,
  }));
});

/** A weapon has the number of its role. */
export const roleWeapon: Weapons = {
  weaponList: owners.map(({ id }) => {
    const [icon, name, desc] = weaponNames[id];
    return { weaponID: id, roleID: id, icon, name, desc };
  }),
  levelList: levels,
};
