import { useCallback, useEffect, useRef, useState } from 'react';
import { useIsMounted } from '@/calculations/hooks/useIsMounted';
import { useLatest } from '@/calculations/hooks/useLatest';
import type { Numeric } from '@/calculations/numeric';
import { DEFAULT_REFERRAL_CODE } from '@/config/environment/appConstants';
import { tFunc } from '@/config/texts/i18n';
import { useReferralCodeVerificationQuery } from '@/data/api/account/useReferralCodeVerificationQuery';
import { failureKindOf } from '@/data/api/http/failureKind';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { toastCards } from '@/design-system/toasts/useToast';
import { getReferralCode, setReferralCode } from '../referralCode';

const CHECK_DELAY_MS = 500;
/** When nobody has answered. */
const AGAIN_AFTER_MS = 5000;
const SHORTEST = 2;

export interface ReferralAnswer {
  code: string;
  isRight: boolean;
  /** Percent off the trading fees. */
  rebate?: Numeric;
}

/** Asks the exchange about the code in the form. Only what it has confirmed, and is still there, counts. */
export function useReferralCheck(code: string) {
  const [answer, setAnswer] = useState<ReferralAnswer>();
  const latest = useLatest(code);
  const isScreenOpen = useIsMounted();
  const { mutateAsync } = useReferralCodeVerificationQuery({});

  const askExchange = useCallback(
    async (asked: string) => {
      const found = await mutateAsync(asked).then(
        (discount) => ({ code: asked, isRight: true, rebate: discount?.commission_rebate }),
        (failure) => {
          if (failureKindOf(failure) !== 'refused') throw failure;
          return { code: asked, isRight: false };
        },
      );
      // Of a code that has been changed since it says nothing, nor on the next sign-up screen.
      if (!isScreenOpen() || asked !== latest.current) return;
      setReferralCode(found.isRight ? asked : null);
      setAnswer(found);
    },
    [isScreenOpen, latest, mutateAsync],
  );

  /** A press soon after the last letter shares its question: a second one might get no answer. */
  const underWay = useRef<{ asked: string; answer: Promise<void> }>(undefined);

  /** Rejects when nobody can tell. */
  const ask = useCallback(
    (asked: string) => {
      if (underWay.current?.asked === asked) return underWay.current.answer;
      const answer = askExchange(asked).finally(() => {
        if (underWay.current?.answer === answer) underWay.current = undefined;
      });
      underWay.current = { asked, answer };
      return answer;
    },
    [askExchange],
  );

  useEffect(() => {
    setReferralCode(null);
    setAnswer(undefined);
    if (code.length < SHORTEST || code === DEFAULT_REFERRAL_CODE) return;
    let timer = setTimeout(check, CHECK_DELAY_MS);
    let isOver = false;
    function check() {
      // A press may have asked before.
      if (getReferralCode() === code) return;
      ask(code).catch(() => {
        if (!isOver) timer = setTimeout(check, AGAIN_AFTER_MS);
      });
    }
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [code, ask]);

  /**
   * For a press, which doesn't wait until typing has ended: afterwards `getReferralCode` has the code on
   * show, or none when that is refused. Gives false when no answer came; the user knows then.
   */
  async function settleReferralCode(): Promise<boolean> {
    try {
      let shown: string;
      do {
        shown = latest.current;
        const isKnown = !shown || shown === DEFAULT_REFERRAL_CODE || shown === getReferralCode();
        if (!isKnown) await ask(shown);
      } while (shown !== latest.current);
      return true;
    } catch (failure) {
      if (!isGivenUp(failure)) toastCards.error('Error', tFunc('errors:unansweredReferral'));
      return false;
    }
  }

  return { referralAnswer: answer?.code === code ? answer : undefined, settleReferralCode };
}
