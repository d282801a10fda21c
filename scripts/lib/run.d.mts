export function run(
  command: string,
  args: readonly string[],
  options?: { quiet?: boolean; shell?: boolean; env?: Record<string, string> },
): Promise<{ code: number; output: string }>;
