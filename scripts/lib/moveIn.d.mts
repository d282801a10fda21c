export function moveIn(built: string, folder: string): void;
