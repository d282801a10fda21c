/** Says where the game is open, and when its days begin: a container has mostly another zone than its players. */
export function openAt(address: string): string {
  const [zone] = /GMT.*/.exec(String(new Date()))!;
  return `The game is open at ${address}\nIts days begin at midnight by ${zone}.`;
}
