/** Ends the process with one line for whoever started it. */
export function stop(line: string): never {
  console.error(line);
  process.exit(1);
}
