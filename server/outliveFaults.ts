/** A fault that nothing has caught is logged, and everybody else plays on: what its work had changed is undone. */
export function outliveFaults(): void {
  process.on('uncaughtException', fault => console.error('The server goes on after a fault:', fault));
  // Once nobody reads them any more, each line would be a fault, and logging that the next one.
  for (const output of [process.stdout, process.stderr]) output.on('error', () => {});
}
