import type { FightActionInfo, FightActionResult, FightBuffUpdate, FightRoundsInfo } from '#protocol/fight';
import { BattleConfig } from '../sim/BattleConfig';
import { ESpellResultType as Type } from '../sim/wireEnums';

interface Names {
  role(grid: number): string;
  skill(skillId: number): string;
  buff(buffId: number): string;
}

/** A recorded fight in words, a line for each cast that reached somebody, so that a change of rules can be read. */
export function tellFight({ openAttrs, openSkill, round }: FightRoundsInfo, names: Names): string {
  const who = (grid: number) => `${BattleConfig.isSelfGrid(grid) ? '我' : '敌'}${names.role(grid)}`;

  function fact(result: FightActionResult): string {
    const { removeHP, addHP, addMP, removeMP, buff, removeBuffIdList } = result;
    const target = who(result.targetPosIndex);
    if (removeHP) {
      const { value, shield, isCrit, isRestrain, resistanceSpellId } = removeHP;
      const marks = [
        isCrit && '暴击',
        isRestrain && '克制',
        shield > 0 && `盾${shield}`,
        resistanceSpellId > 0 && '抵抗',
      ];
      return `${target}-${value}${marks
        .filter(Boolean)
        .map(mark => `(${mark})`)
        .join('')}`;
    }
    if (addHP) return `${target}+${addHP.value}`;
    if (addMP) return `${target}怒+${addMP.value}`;
    if (removeMP) return `${target}怒-${removeMP.value}`;
    if (buff) return `${target}得${names.buff(buff.buffId)}${buff.num > 1 ? `×${buff.num}` : ''}`;
    if (result.type === Type.MISS) return `${target}闪避`;
    return `${target}失${removeBuffIdList.map(names.buff).join('、')}`;
  }

  function tell({ casterPosIndex, spellId, targetsPosIndex, results }: FightActionInfo): string[] {
    if (targetsPosIndex.length === 0 && results.length === 0) return [];
    const name = names.skill(spellId);
    return [[`  ${who(casterPosIndex)}${name && `【${name}】`}`, ...results.map(fact)].join(' ')];
  }

  const tellBuffs = (update: FightBuffUpdate) => [
    ...(update.buffResult.length > 0 ? [`  … ${update.buffResult.map(fact).join(' ')}`] : []),
    ...update.action.flatMap(tell),
  ];

  return [
    '开战',
    ...openAttrs.map(({ posIndex, attrs, spellId }) => {
      const gains = attrs.map(({ type, value }) => `属性${type}+${value}`);
      return `  ${who(posIndex)}因【${names.skill(spellId)}】${gains.join(' ')}`;
    }),
    ...openSkill.flatMap(tell),
    ...round.flatMap(({ roundIndex, startAction, actionSequence, endAction, buffs }) => [
      `第${roundIndex}回合`,
      ...startAction.flatMap(tell),
      ...actionSequence.flatMap(({ action, buffs: after }) => [...action.flatMap(tell), ...after.flatMap(tellBuffs)]),
      ...endAction.flatMap(tell),
      ...buffs.flatMap(tellBuffs),
    ]),
  ].join('\n');
}
