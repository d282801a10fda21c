import { readFileSync, writeFileSync } from 'node:fs';

/** The fields of each record, in their order; a field is written without spaces, as "name:kind". */
export type Layouts = ReadonlyMap<string, readonly string[]>;

function read(file: URL): Layouts {
  const lines = readFileSync(file, 'utf8').trimEnd().split('\n');
  return new Map(lines.map(line => line.split(' ')).map(([record, ...fields]) => [record, fields]));
}

function write(file: URL, layouts: Layouts): void {
  const lines = [...layouts].filter(([, fields]) => fields.length > 0).map(entry => entry.flat().join(' '));
  writeFileSync(file, `${lines.sort().join('\n')}\n`);
}

/** For each record the first pinned field that is no longer in its place. What was added at the end is welcome. */
export function movedFields(pinned: Layouts, declared: Layouts): string[] {
  return [...pinned].flatMap(([record, fields]) => {
    const now = declared.get(record) ?? [];
    const place = fields.findIndex((field, i) => field !== now[i]);
    if (place < 0) return [];
    return `${record}: field ${place + 1} was ${fields[place]} and is ${now[place] ?? 'gone'}`;
  });
}

/** Compares declarations with the pins in a file, which `npm run pins` writes anew. */
export function brokenPins(file: URL, declared: Layouts): string[] {
  if (process.env.RENEW_PINS) write(file, declared);
  return movedFields(read(file), declared).map(fault => `${fault}. If that is meant: npm run pins`);
}
