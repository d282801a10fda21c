import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import type { ECompetence } from '#enums';
import { text } from '#testing';
import { write } from '#testing/fillIn';
import { press } from '#testing/play';
import { inDisplayOrder } from './rules/order';

export const enterHall = () => press('Tab_FACTION', 'Door_hall BtnDoor');

export const confirm = (...taps: string[]) => press(...taps, 'ConfirmWindow BtnOK');

export async function openCardOf(name: string): Promise<void> {
  write('Keyword', name);
  await press('BtnSearch', 'Guilds 0');
}

/** The hall's row of the first member of a rank. */
export function rowOf(competence: ECompetence, league = false): string {
  const ranks = inDisplayOrder(dal.guild.side(league).members, timestampMs()).map(member => member.competence);
  return `Members ${ranks.indexOf(competence)}`;
}

export async function readLog(): Promise<string> {
  await press('BtnShiJian');
  const lines = text('Days').replace(/<[^>]*>/g, '');
  await press('ZongMenShiJianWindow BtnClose');
  return lines;
}
