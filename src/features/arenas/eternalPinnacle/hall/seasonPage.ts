/** The seasons on the page that holds `season`, of those from 1 to `last`. */
export function seasonPage(season: number, last: number, pageSize: number): number[] {
  const first = (Math.ceil(season / pageSize) - 1) * pageSize + 1;
  return Array.from({ length: Math.min(pageSize, last - first + 1) }, (_, index) => first + index);
}
