import { expect, test } from 'vitest';
import { build, configFiles, open, type Table, tpl } from '.';

const records: [string, Table][] = Object.entries(tpl);

test('every record bears the name that it is reached by, and leads to declared ones only', () => {
  for (const [name, record] of records) {
    expect(record.title).toBe(name);
    for (const field of Object.values(record.fields)) {
      if ('of' in field) expect(Object.values<Table>(tpl)).toContain(field.of());
    }
  }
});

test('every file can be opened without rows', () => {
  for (const root of Object.values<Table>(configFiles)) expect(open(root, build(root, {}))).toBeInstanceOf(root);
});
