import type { BattleHpLoss, BattleSpellResult } from '#battle/sim/BattleActionInfo';
import { ESpellResultAddHpType, ESpellResultRemoveHpType, ESpellResultType } from '#battle/sim/wireEnums';
import { AttrInfo } from '#config/values/AttrInfo';
import { AssetKit } from '#core/assets/AssetKit';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale } from '#core/text/Locale';
import { engine } from '#engine';
import { art } from '../art';
import type { LabelLook } from './RisingLabel';

const paints = {
  blow: { fontSize: 26, color: 0xffffff, outlineColor: 0x8a1c12, punch: 1.5 },
  skill: { fontSize: 29, color: 0xffe2a8, outlineColor: 0x3d0c06, punch: 1.6 },
  critical: { fontSize: 33, color: 0xffec5c, outlineColor: 0x4a0a04, punch: 2, italic: true },
  shield: { fontSize: 22, color: 0xd8f4ff, outlineColor: 0x1d4a70 },
  healing: { fontSize: 25, color: 0x9dfa84, outlineColor: 0x14501f },
  word: { fontSize: 26, color: 0xe6f0f5, outlineColor: 0x35505e, italic: true },
  gain: { fontSize: 18, color: 0xc8f7c0, outlineColor: 0x14501f },
  loss: { fontSize: 18, color: 0xffc4b8, outlineColor: 0x6b1408 },
} satisfies Record<string, LabelLook>;

function hurtLook({ hp, type, isCrit, isRestrain }: BattleHpLoss): LabelLook {
  const usual = type === ESpellResultRemoveHpType.SKILL ? paints.skill : paints.blow;
  return {
    text: FormatCommonNum(hp),
    ...(isCrit ? { ...paints.critical, ground: art.burst() } : usual),
    ...(isRestrain && { mark: art.seal(), markText: Locale('battle.restrain') }),
  };
}

function lossLooks(loss: BattleHpLoss): LabelLook[] {
  const { hp, shieldValue, resistanceSpellId } = loss;
  const looks: LabelLook[] = [];
  if (resistanceSpellId > 0) looks.push({ ...paints.word, text: Locale('battle.resist') });
  if (shieldValue > 0) looks.push({ ...paints.shield, text: FormatCommonNum(shieldValue), mark: art.shield() });
  if (shieldValue === 0 || hp > 0) looks.push(hurtLook(loss));
  return looks;
}

function healingLooks({ hp, type }: NonNullable<BattleSpellResult['addHP']>): LabelLook[] {
  if (hp <= 0) return [];
  const number = { ...paints.healing, text: FormatCommonNum(hp), mark: art.cross() };
  if (type !== ESpellResultAddHpType.REVIVE) return [number];
  return [{ ...paints.healing, text: Locale('battle.revive'), ground: art.ink() }, number];
}

/** What rises from a fighter for a result. The kinds differ in shape, not only in colour. */
export function numberLooksOf({ type, removeHP, addHP }: BattleSpellResult): LabelLook[] {
  if (type === ESpellResultType.MISS) return [{ ...paints.word, text: Locale('battle.miss') }];
  if (type === ESpellResultType.REMOVE_HP && removeHP) return lossLooks(removeHP);
  return type === ESpellResultType.ADD_HP && addHP ? healingLooks(addHP) : [];
}

export function startAttrLook({ id, value }: AttrInfo): LabelLook {
  const { name, valueStr } = new AttrInfo(id, Math.abs(value));
  return value < 0 ? { ...paints.loss, text: `${name}-${valueStr}` } : { ...paints.gain, text: `${name}+${valueStr}` };
}

/** A small plate with a word on it. */
export const plateLook = (path: string): LabelLook => ({
  mark: engine.assets.picture(AssetKit.calculateI18nPath(path)),
});
