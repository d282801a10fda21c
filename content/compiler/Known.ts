import { EHeadResType, EWindowType } from '#enums';
import type { Entry } from './entries';
import type { Plain } from './keys';
import { references, things } from './references';

/** What the rows of the world can name. */
export class Known {
  private readonly byTarget = new Map<string, ReadonlySet<string>>();

  constructor(private readonly entries: readonly Entry[]) {}

  /** Says which names of a record lead to nothing. */
  *missing(table: string, row: Plain): Generator<string> {
    for (const [field, target, name] of names(table, row)) {
      if (!this.has(target, name)) yield `${field} names no ${target}: ${name}`;
    }
  }

  private has(target: string, name: string): boolean {
    if (target === 'window') return name in EWindowType;
    const known = this.byTarget.get(target) ?? this.collect(target);
    this.byTarget.set(target, known);
    return known.has(name);
  }

  private collect(target: string): ReadonlySet<string> {
    const [file, field] = target.split('.');
    const entries = this.entries.filter(entry => entry.file === file);
    return new Set(entries.map(({ key, row }) => (field ? String(row[field]) : key)));
  }
}

/** All that a record names: the field, what it should lead to, and the key there. */
export function* names(table: string, row: Plain): Generator<readonly [field: string, target: string, name: string]> {
  for (const [type, id] of things[table as keyof typeof things] ?? []) {
    if (row[type]) yield [id, ...thing(Number(row[type]), String(row[id] ?? 0))];
  }
  const targets: Readonly<Record<string, string>> = references[table as keyof typeof references] ?? {};
  for (const [field, target] of Object.entries(targets)) {
    for (const part of partsOf(row[field], target === 'things' ? '|' : /[,|]/)) {
      if (target !== 'things') yield [field, target, part];
      else {
        const [type, id] = part.replace(/^\d+=/, '').split('_');
        yield [field, ...thing(Number(type), id)];
      }
    }
  }
}

function thing(type: EHeadResType, id: string): readonly [target: string, name: string] {
  if (type === EHeadResType.GOODS) return ['item', id];
  return type === EHeadResType.ROLE ? ['role', id] : ['resourceType', String(type)];
}

/** The single names in a value: a number, a text that joins some, or a list of either. */
function partsOf(value: unknown, separator: string | RegExp): string[] {
  const parts = [value ?? ''].flat().flatMap(one => String(one).split(separator));
  return parts.filter(part => part !== '' && !/^(0|-\d+)$/.test(part));
}
