import type { Row, tpl } from '#config/schema';

/** Skills of roles have three levels, those of suits and books more. */
const Levels = 20;

/** What one unit of a skill's `attrAdd` is worth: one percent a level of the basic attributes, half a percent of rates. */
export const roleSpellAttribute: readonly Row<typeof tpl.RoleSpellAttributeTpl>[] = Array.from(
  { length: Levels },
  (_, i) => {
    const level = i + 1;
    const [flat, percent, rate] = [10 * level, 100 * level, 50 * level];
    return {
      level,
      attrAdd1: 5 * flat,
      attrAdd2: flat,
      attrAdd3: flat,
      attrAdd4: level,
      attrAdd10: percent,
      attrAdd11: percent,
      attrAdd12: percent,
      attrAdd13: percent,
      attrAdd1001: rate,
      attrAdd1002: rate,
      attrAdd2001: rate,
      attrAdd2002: rate,
    };
  },
);
