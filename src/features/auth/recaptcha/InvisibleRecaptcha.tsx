import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { sandboxOrigin } from '@/config/environment/servers';
import { networkState } from '@/platform/network-state';
import { RecaptchaWidget } from '@/platform/recaptcha';
import type { RecaptchaWidgetHandle, RecaptchaWidgetProps } from '@/platform/recaptcha/contract';

export interface RecaptchaHandle {
  /** Rejects with a `RecaptchaFailure`. A second call takes the answer of the first. */
  getToken(): Promise<string>;
  open(): void;
  close(): void;
}

export interface RecaptchaFailure {
  type: 'recaptcha-error';
  status: 'network-error' | 'expired' | 'error' | 'empty' | 'token empty';
  error?: unknown;
}

type OwnerCalls = Partial<
  Pick<RecaptchaWidgetProps, 'onVerify' | 'onExpire' | 'onError' | 'onClose'>
>;
interface InvisibleRecaptchaProps
  extends Omit<RecaptchaWidgetProps, keyof OwnerCalls | 'ref'>,
    OwnerCalls {
  ref?: Ref<RecaptchaHandle>;
}

/** Gives proof that a person uses the client, for requests that are sent without a login. */
export function InvisibleRecaptcha({
  ref,
  siteKey,
  onVerify,
  onExpire,
  onError,
  onClose,
  ...rest
}: InvisibleRecaptchaProps) {
  const widget = useRef<RecaptchaWidgetHandle>(null);
  const [request] = useState(() => new TokenRequest());

  useEffect(() => {
    const stop = networkState.subscribe(({ isConnected }) => {
      request.isConnected = isConnected;
      if (!isConnected) giveUpOffline(request, widget.current);
    });
    return () => {
      stop();
      request.forget();
    };
  }, [request]);

  useImperativeHandle(ref, () => {
    const open = () => {
      request.isAwaited = true;
      widget.current?.open();
      if (!request.isConnected) giveUpOffline(request, widget.current);
    };
    return {
      getToken() {
        const token = request.renew();
        open();
        return token;
      },
      open,
      close() {
        widget.current?.close();
        request.isAwaited = false;
      },
    };
  }, [request]);

  return (
    <RecaptchaWidget
      {...rest}
      ref={widget}
      // The local exchange checks nothing.
      siteKey={sandboxOrigin ? '' : siteKey}
      onVerify={(token) => {
        request.succeed(token);
        onVerify?.(token);
      }}
      onExpire={() => {
        request.fail('expired');
        widget.current?.close();
        onExpire?.();
      }}
      onError={(error) => {
        request.fail('error', error);
        onError?.(error);
      }}
      onClose={() => {
        if (request.isAwaited) request.fail('empty');
        onClose?.();
      }}
    />
  );
}

function giveUpOffline(request: TokenRequest, widget: RecaptchaWidgetHandle | null) {
  if (!request.isAwaited) return;
  request.fail('network-error');
  widget?.close();
}

/** The latest call for a token. What settles twice keeps its first outcome. */
class TokenRequest {
  isAwaited = false;
  /** A connection that is not known yet counts as none. */
  isConnected = false;
  private resolve?: (token: string) => void;
  private reject?: (failure: RecaptchaFailure) => void;

  renew() {
    return new Promise<string>((resolve, reject) => {
      this.resolve = resolve;
      this.reject = reject;
    });
  }
  succeed(token: string) {
    this.isAwaited = false;
    this.resolve?.(token);
  }
  fail(status: RecaptchaFailure['status'], error?: unknown) {
    this.isAwaited = false;
    this.reject?.({ type: 'recaptcha-error', status, ...(error !== undefined && { error }) });
  }
  forget() {
    this.isAwaited = false;
    this.resolve = undefined;
    this.reject = undefined;
  }
}
