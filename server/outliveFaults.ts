/** A fault that nothing has caught is logged, and everybody else plays on: what its work had changed is undone. */
export function outliveFaults(): void {
  process.on('uncaughtException', fault => console.error('The server goes on after a fault:', fault));
  // When nobody reads the output any more, each line raises a fault, and logging that fault would raise the next one.
  for (const output of [process.stdout, process.stderr]) output.on('error', () => {});
}
