import { useEffect, useRef, useState } from 'react';

/**
 * The text of an input that does not wait for its caller. A forced text replaces it, unless that is
 * only an older state of what was typed here: sheets hear of their caller's state late, and a fast
 * typist would lose characters.
 */
export function useOwnText(forcedText?: string) {
  const [text, setText] = useState('');
  const reported = useRef<string[]>([]);

  useEffect(() => {
    if (forcedText === undefined) return;
    const index = reported.current.indexOf(forcedText);
    reported.current = index < 0 ? [] : reported.current.slice(index + 1);
    if (reported.current.length === 0) setText(forcedText);
  }, [forcedText]);

  function type(typed: string) {
    reported.current = typed === forcedText ? [] : [...reported.current, typed];
    setText(typed);
  }

  return { text, type };
}
