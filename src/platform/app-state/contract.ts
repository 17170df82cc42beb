/** Inactive: still in sight, with a call or a system dialog over it. */
export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): AppStateName;
  /** Reports each change. Returns the way to stop. */
  subscribe(onChange: (state: AppStateName) => void): () => void;
}
