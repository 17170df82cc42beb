/**
 * Gives TypeScript callers the runner's types; `status` is null when the engine ended without an
 * exit code.
 */
export function runInPhoneEngine(
  name: string,
  source: string,
): Promise<{ status: number | null; output: string }>;
