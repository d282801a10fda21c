export const tell = (line: string): boolean => process.stdout.write(`${line}\n`);
