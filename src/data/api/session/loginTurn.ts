let turn = 0;
let userId: string | undefined;
let logouts = 0;

/**
 * Notes whose login is being applied. What is returned tells, for as long as one likes, whether that
 * login still holds: steps that waited must not go on for a user who has left.
 */
export function loginArrived(id: number | string): () => boolean {
  if (String(id) !== userId) turn += 1;
  userId = String(id);
  const turnOfLogin = turn;
  return () => turn === turnOfLogin;
}

/** The user asked to log out, here or in the web application. */
export function loginEnded() {
  turn += 1;
  userId = undefined;
}

/** Whoever ended the login: the server does too. Another that is just being applied goes on. */
export function loginDropped() {
  logouts += 1;
}

/** Not counting changes between the accounts of one user. */
export const countLogouts = () => logouts;
