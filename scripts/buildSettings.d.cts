export function loadBuildSettings(): void;
export function loadTestSettings(): void;
