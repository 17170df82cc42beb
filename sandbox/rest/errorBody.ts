/**
 * Turns an error code into a failure body; 'user_not_found' gets the message 'User not found'.
 */
export function errorBody(
  code: string,
  context?: Record<string, unknown>,
  beside?: Record<string, unknown>,
) {
  const words = code.replaceAll('_', ' ');
  const message = words.charAt(0).toUpperCase() + words.slice(1);
  return { success: false, error: { code, message, context, ...beside } };
}
