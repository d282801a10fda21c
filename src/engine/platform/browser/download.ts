import type { OfferedFile } from '../Platform';

/** Milliseconds: some browsers read the file only once the player has said where it goes. */
const KEPT = 60_000;

export function download({ name, type, text }: OfferedFile): void {
  const link = document.createElement('a');
  link.download = name;
  link.href = URL.createObjectURL(new Blob([text], { type }));
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), KEPT);
}
