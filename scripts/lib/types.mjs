import { bin } from './run.mjs';

const PROGRAMS = ['tsconfig.json', 'tsconfig.browser.json', 'tsconfig.node.json'];

/** Type-checks the game, its browser side and its Node.js side; gives each fault once. */
export async function typeFaults() {
  const results = await Promise.all(
    PROGRAMS.map(project => bin('tsc', ['-p', project, '--pretty', 'false'], { quiet: true })),
  );
  const faults = new Set();
  for (const { output } of results) {
    for (const fault of output.split(/\n(?=\S)/)) if (fault.trim()) faults.add(fault.trimEnd());
  }
  return [...faults];
}
