/*
 * Runs the vendor's script in the browser's own document. The component keeps the handlers and the
 * loading state, while `startRecaptcha` owns a container, the widget in it and the observer that
 * notices a closed puzzle. The script is requested as soon as the component mounts, and `open`
 * then executes the widget. All widgets share one script through `loadScript`.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { RecaptchaWidgetProps } from './contract';
import { UncheckedWidget } from './UncheckedWidget';

const SCRIPT = 'https://www.google.com/recaptcha/api.js?render=explicit';
/** A solved puzzle is hidden before its token is handed over. */
const TOKEN_GRACE_MS = 300;

/**
 * The part of the vendor's script that is used here. `render` returns the number by which the
 * other calls know the widget.
 */
interface Recaptcha {
  ready(callback: () => void): void;
  render(container: HTMLElement, options: object): number;
  execute(widget: number): void;
  reset(widget: number): void;
}

declare global {
  var grecaptcha: Recaptcha | undefined;
}

export function RecaptchaWidget(props: RecaptchaWidgetProps) {
  return props.siteKey ? <CheckingWidget {...props} /> : <UncheckedWidget {...props} />;
}

/** The vendor's script on the page itself. */
function CheckingWidget({
  ref,
  siteKey,
  size,
  loadingComponent,
  ...handlers
}: RecaptchaWidgetProps) {
  // The check is started anew only for another key or size and so outlives many renders. It calls
  // the handlers through this ref to reach the latest ones.
  const latest = useRef(handlers);
  latest.current = handlers;
  const check = useRef<ReturnType<typeof startRecaptcha>>(undefined);
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    const running = startRecaptcha({
      options: { sitekey: siteKey, size },
      onLoad: () => setIsLoading(false),
      onVerify: (token) => latest.current.onVerify(token),
      onExpire: () => latest.current.onExpire(),
      onError: (error) => latest.current.onError(error),
      onClose: () => latest.current.onClose(),
    });
    check.current = running;
    return running.remove;
  }, [siteKey, size]);

  useImperativeHandle(ref, () => ({
    open: () => check.current?.open(),
    close: () => check.current?.close(),
  }));
  return isLoading ? (loadingComponent ?? null) : null;
}

interface Check
  extends Pick<RecaptchaWidgetProps, 'onVerify' | 'onExpire' | 'onError' | 'onClose'> {
  options: object;
  onLoad(): void;
}

function startRecaptcha({ options, onLoad, onVerify, onExpire, onError, onClose }: Check) {
  const container = document.body.appendChild(document.createElement('div'));
  // Numbers start at 0, so a widget has to be told from none by comparing with `undefined`.
  let widget: number | undefined;
  // True from `open` until a token arrives, `close` is called or the user puts the puzzle away.
  let isWanted = false;
  let isRemoved = false;

  let isPuzzleShown = false;
  const puzzles = new MutationObserver(() => {
    const isShown = findPuzzle()?.style.visibility === 'visible';
    if (isShown === isPuzzleShown) return;
    isPuzzleShown = isShown;
    if (isShown) return;
    // A token that comes 100 ms after the puzzle is hidden clears `isWanted`, and the timer finds
    // nothing to do at 300 ms. If none has come by then, the user has closed the puzzle.
    setTimeout(() => {
      if (!isWanted) return;
      isWanted = false;
      onClose();
    }, TOKEN_GRACE_MS);
  });

  async function load() {
    try {
      const recaptcha = await loadScript();
      // `open` may call `load` while the first call still waits for the same script. Whichever
      // comes second finds the widget made and must not render into the container again.
      if (isRemoved || widget !== undefined) return;
      widget = recaptcha.render(container, {
        ...options,
        callback(token: string) {
          isWanted = false;
          onVerify(token);
        },
        'expired-callback': onExpire,
        'error-callback': () => onError('The check could not be made.'),
      });
      onLoad();
    } catch (error) {
      onError(error);
    }
  }
  void load();

  return {
    async open() {
      isWanted = true;
      // Observing the same element again replaces the earlier registration, so repeated calls do
      // not add up.
      puzzles.observe(document.body, { attributeFilter: ['style'], subtree: true });
      // It may have failed before, and the connection may be back.
      if (widget === undefined) await load();
      // Loading may have failed, which `load` has already reported, or `close` may have been
      // called meanwhile.
      if (widget === undefined || !isWanted) return;
      globalThis.grecaptcha?.reset(widget);
      globalThis.grecaptcha?.execute(widget);
    },
    close() {
      isWanted = false;
      puzzles.disconnect();
      if (widget !== undefined) globalThis.grecaptcha?.reset(widget);
    },
    remove() {
      isRemoved = true;
      puzzles.disconnect();
      container.remove();
    },
  };
}

/** The box that the vendor's script lays over the page. */
const findPuzzle = () =>
  document.querySelector<HTMLElement>('iframe[src*="/recaptcha/"][src*="/bframe"]')?.parentElement
    ?.parentElement;

/**
 * Shared by all callers, so the script is added once. A failed download empties it, and the next
 * call tries with a new element.
 */
let loading: Promise<Recaptcha> | undefined;

function loadScript() {
  loading ??= new Promise<Recaptcha>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = SCRIPT;
    script.onload = () => {
      const recaptcha = globalThis.grecaptcha;
      // The script's load event can come before `render` is usable; `ready` waits for that.
      if (recaptcha) recaptcha.ready(() => resolve(recaptcha));
      else reject(new Error('The check has not loaded.'));
    };
    script.onerror = () => {
      loading = undefined;
      script.remove();
      reject(new Error('The check has not loaded.'));
    };
    document.head.append(script);
  });
  return loading;
}
