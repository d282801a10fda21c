export const ids = (rows: readonly { id(): number }[]): number[] => rows.map(row => row.id());
