import { useEffect, useLayoutEffect, useState } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { SentryTracker } from '@/config/reporting/crashReports';
import { type SocketMessage, socketPayloadGenerator } from '../connection/socketFrames';
import { useVantuWebSocket } from '../connection/useVantuWebSocket';
import { sendMessage } from '../connection/WebSocketManager';

const REPLY_LIMIT_MS = 5_000;
const RETRY_MS = 55_000;

interface AuthTokenOptions {
  /** Somebody is logged in, the app is in front and online, and the main socket is open. */
  enabled: boolean;
  token: string;
  /** Tells a switch of accounts from a renewed token; unknown after a start until a login arrives. */
  userId?: string;
  logger?: (label: string) => void;
  logs?: boolean;
  onAuthSuccess: () => void;
  onAuthFailure: () => void;
  onAuthReset: () => void;
  /** The socket has left one account and is about to ask for another. */
  onAccountSwitch?: () => void;
}

/** Keeps the main socket authenticated while `enabled` holds, and asks again after a failure. */
export function useAuthTokenSubscription(options: AuthTokenOptions) {
  const { enabled, token, userId } = options;
  const latest = useLatest(options);
  const [session] = useState(() => new AuthSession(latest));

  useVantuWebSocket({
    channelConfigs: {
      enabled,
      name: 'token-auth',
      onMessage: (reply) => session.replied(reply),
      onClose: () => session.socketClosed(),
    },
  });

  // In this order, because a login after a logout is no switch. Layout effects, because the other
  // channels act on the same changes and come after the login.
  useLayoutEffect(() => session.accountSeen({ token, userId }), [token, userId, session]);
  useLayoutEffect(() => {
    if (enabled) session.start();
    else session.stop();
  }, [enabled, session]);

  useEffect(() => () => session.release(), [session]);
}

interface Account {
  token: string;
  userId: string | undefined;
}

/** The requests of one mounted subscription. No token ever goes into a log line. */
class AuthSession {
  /** A request is out or was answered, and no release has followed. */
  private isRequested = false;
  private mayReport = true;
  private account: Account | undefined;
  private replyTimer: ReturnType<typeof setTimeout> | undefined;
  private retryTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly options: { readonly current: AuthTokenOptions }) {}

  start() {
    if (!this.isRequested) this.request();
  }

  stop() {
    if (!this.isRequested) return;
    this.release();
    this.options.current.onAuthReset();
  }

  accountSeen(account: Account) {
    const former = this.account;
    this.account = account;
    const isSwitch = former && former.userId !== account.userId && former.token !== account.token;
    if (!isSwitch || !this.isRequested || !this.options.current.enabled) return;

    this.log('another account');
    this.stop();
    this.options.current.onAccountSwitch?.();
    this.request();
  }

  replied({ success, message }: SocketMessage) {
    this.stopTimers();
    if (success === true) {
      this.log('accepted');
      this.options.current.onAuthSuccess();
      this.mayReport = false;
    } else {
      this.failed('AUTH_ERROR', message);
    }
  }

  socketClosed() {
    this.stopTimers();
    this.options.current.onAuthReset();
  }

  release() {
    this.log('release');
    this.stopTimers();
    sendMessage(socketPayloadGenerator({ type: 'unauth' }));
    this.isRequested = false;
  }

  private request() {
    this.log('request');
    this.stopTimers();
    const { token } = this.options.current;
    sendMessage(socketPayloadGenerator({ type: 'token-auth', token }));
    this.replyTimer = setTimeout(() => this.failed('AUTH_TIMEOUT'), REPLY_LIMIT_MS);
    this.isRequested = true;
  }

  private failed(reason: 'AUTH_ERROR' | 'AUTH_TIMEOUT', message?: unknown) {
    this.log(reason);
    this.options.current.onAuthFailure();
    if (this.mayReport) {
      const tags = { reason, ...(typeof message === 'string' && message && { message }) };
      SentryTracker.capture('Socket Auth token failure', undefined, { tags });
      this.mayReport = false;
    }
    if (!this.options.current.enabled) return;
    clearTimeout(this.retryTimer);
    this.retryTimer = setTimeout(() => this.request(), RETRY_MS);
  }

  private stopTimers() {
    clearTimeout(this.replyTimer);
    clearTimeout(this.retryTimer);
  }

  private log(step: string) {
    const { logger, logs } = this.options.current;
    if (logs) logger?.(`DEBUG AUTH TOKEN: ${step}`);
  }
}
