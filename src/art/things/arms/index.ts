import type { Drawing } from '#engine';
import { document } from '../../svg';
import { standing } from '../drawn';
import { highborn } from './highborn';
import { monks } from './monks';
import { scholars } from './scholars';
import { taoists } from './taoists';
import { warriors } from './warriors';

const arms = { ...warriors, ...monks, ...taoists, ...scholars, ...highborn };

export type ArmName = keyof typeof arms;

/** Large enough for the window in which it is raised. */
const SIZE = 240;

/** The weapon that belongs to a hero. */
export function ownWeapon(name: string): Drawing {
  const arm = arms[name as ArmName] ?? arms.choppingSword;
  return document(SIZE, SIZE, standing(arm, '', SIZE / 2, (SIZE * 100) / 112, SIZE / 112));
}
