/*
 * Holds the Markdown page for authors against the rule maps: under each heading, the kinds in
 * backticks must be the same set as the map's keys, in either order.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { EBuffType, EHiddenSpellType, ESkillEffectType, ESpellTargetType } from '#enums';
import { buffRules } from './buffs';
import { effectRules } from './effects';
import { passiveKinds } from './passiveKinds';
import { targetRules } from './targets/targetRules';

const page = readFileSync(new URL('../../../docs/battle.md', import.meta.url), 'utf8');
/**
 * A heading that is not found gives an empty text, so the test then fails with no kinds listed.
 */
const section = (title: string) => page.split(/^## /m).find(part => part.startsWith(title)) ?? '';

test.each([
  ['Skills', EHiddenSpellType, passiveKinds],
  ['Effects', ESkillEffectType, effectRules],
  ['Buffs', EBuffType, buffRules],
  ['Targets', ESpellTargetType, targetRules],
] as const)('%s: the page for authors lists the kinds that have a rule, and no others', (title, names, rules) => {
  const kindOf = names as Record<string, number | string>;
  // Numeric enums also map number to name, which turns a rule's key into the name the page uses.
  const ruled = [...rules.keys()].map(kind => kindOf[kind]).filter(name => name !== 'NONE');
  const listed = [...section(title).matchAll(/`([A-Z][A-Z0-9_]+)`/g)].map(([, name]) => name);
  // Words in backticks that are no member of the enum are ignored, and a kind named twice counts
  // once.
  const kinds = new Set(listed.filter(name => name !== 'NONE' && name in names));
  expect([...kinds].toSorted()).toEqual(ruled.toSorted());
});
