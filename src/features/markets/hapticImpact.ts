/** Where presses in market lists would be felt. The client has no such feedback so far. */
export async function hapticImpact() {}
