import { type EFunctionOpenType, EHeadResType, EWindowType } from '#enums';
import type { Entry } from './entries';
import type { Plain } from './keys';
import { asked, conditions, references, things } from './references';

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
export function* names(table: string, row: Plain): Generator<Name> {
  for (const [type, id] of things[table as keyof typeof things] ?? []) {
    if (row[type]) yield [id, ...thing(Number(row[type]), String(row[id] ?? 0))];
  }
  const [kind, value] = conditions[table as keyof typeof conditions] ?? [];
  if (kind) yield* condition(value, Number(row[kind]), String(row[value] ?? 0));

  const targets: Readonly<Record<string, string>> = references[table as keyof typeof references] ?? {};
  for (const [field, target] of Object.entries(targets)) {
    for (const part of partsOf(row[field])) {
      const [first, second] = part.replace(/^\d+=/, '').split('_');
      if (target === 'things') yield [field, ...thing(Number(first), second)];
      else if (target === 'conditions') yield* condition(field, Number(first), second);
      else if (Number(first) !== 0) yield [field, target, first];
    }
  }
}

type Name = readonly [field: string, target: string, name: string];

function thing(type: EHeadResType, id: string): readonly [target: string, name: string] {
  if (type === EHeadResType.GOODS) return ['item', id];
  return type === EHeadResType.ROLE ? ['role', id] : ['resourceType', String(type)];
}

function* condition(field: string, kind: EFunctionOpenType, value: string): Generator<Name> {
  const target = asked[kind];
  if (target) yield [field, target, value];
}

/** The single names in a value: a number, a text that joins some, or a list of either. */
function partsOf(value: unknown): string[] {
  const parts = [value ?? ''].flat().flatMap(one => String(one).split(/[,|&]/));
  return parts.filter(part => part !== '' && !/^(0|-\d+)$/.test(part));
}
