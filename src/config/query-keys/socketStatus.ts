/**
 * Gives a readable text for each state of a socket connection.
 */
export const SocketConnectionStatusMessage = {
  CLOSED: 'Closed',
  CLOSING: 'Closing',
  CONNECTING: 'Connecting',
  OPEN: 'Open',
  UNINSTANTIATED: 'Un instantiated',
} as const;
