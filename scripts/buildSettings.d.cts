export function loadBuildSettings(options?: { sample?: boolean }): string;
