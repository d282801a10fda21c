import type { FighterRecord } from '../sim/BeginRecord';
import { EFightRoleType } from '../sim/wireEnums';

type OwnFields = Pick<FighterRecord, 'typeid' | 'posindex' | 'spellId' | 'passiveskill'>;

/** Makes a fighter that stands beside the field, with the mean attributes of its side. None without a team. */
export function fighterBesideField(team: readonly FighterRecord[], own: OwnFields): FighterRecord[] {
  if (team.length === 0) return [];
  const mean = (index: number) => Math.floor(team.reduce((sum, { attr }) => sum + attr[index], 0) / team.length);
  const attr = team[0].attr.map((_, index) => mean(index));
  return [{ ...own, roleId: 0, level: 1, quality: 0, power: 0, maxhp: 0, anger: 0, attr }];
}

export const jointSpellBeside = (team: readonly FighterRecord[], skillId: number, posindex: number): FighterRecord[] =>
  fighterBesideField(team, {
    typeid: EFightRoleType.JOIN_SPELL,
    posindex,
    spellId: { skillId, level: 1 },
    passiveskill: [],
  });
