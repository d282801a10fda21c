import { loadCatalogue, select } from '#gallery/catalogue';
import type { Print } from './lib/inBrowser';
import { tell } from './lib/tell';
import { Vigil } from './lib/Vigil';

/**
 * Finds what is out of date in windows that stay open. `parts` are folders or exhibits of the gallery; without any, all
 * exhibits are checked.
 */
export default async function run(print: Print, parts: readonly string[]): Promise<void> {
  const { entries } = await loadCatalogue();
  const wanted = parts.length > 0 ? parts.flatMap(part => select(entries, part)) : entries;
  const openOnce: string[] = [];
  let findings = 0;
  for (const entry of wanted) {
    const vigil = await new Vigil(entry).keep();
    if (vigil.opensOnce) openOnce.push(entry.name);
    if (vigil.findings.length > 0) tell(`\n${entry.name} (${entry.file})\n  ${vigil.findings.join('\n  ')}`);
    findings += vigil.findings.length;
  }
  tell(`Cannot be opened twice: ${openOnce.join(' ')}`);
  print('stale.exhibits', wanted.length);
  print('stale.open_once', openOnce.length);
  print('stale.findings', findings);
}
