import type { Drawing } from '#engine';

/** What is wrong with a document, in words: an open tag, a name used twice, a reference to nothing, a broken number. */
export function faults({ svg }: Drawing): string[] {
  const found: string[] = [];
  const open: string[] = [];
  const ids = new Set<string>();
  const rest = svg.replace(
    /<(\/?)([a-zA-Z]+)((?:\s+[\w-]+="[^"<]*")*)\s*(\/?)>/g,
    (_, closing, tag, attributes, single) => {
      const id = / id="([^"]+)"/.exec(attributes)?.[1];
      if (id && ids.has(id)) found.push(`the id ${id} twice`);
      if (id) ids.add(id);
      if (closing) {
        const expected = open.pop();
        if (expected !== tag) found.push(`</${tag}> instead of </${expected}>`);
      } else if (!single) {
        open.push(tag);
      }
      return '';
    },
  );
  if (open.length > 0) found.push(`${open} left open`);
  if (/[<>]/.test(rest)) found.push(`stray signs: ${rest.slice(0, 80)}`);
  for (const [, id] of svg.matchAll(/url\(#([^)]+)\)/g)) if (!ids.has(id)) found.push(`no ${id}`);
  const broken = /.{0,30}(NaN|undefined|null|Infinity).{0,20}/.exec(svg);
  if (broken) found.push(broken[0]);
  if (/href|<image|<style|<script/.test(svg)) found.push('it does not stand alone');
  return found;
}
