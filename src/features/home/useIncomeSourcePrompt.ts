import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIncomeSourceNavigation } from '@/features/kyc/useIncomeSourceNavigation';

const PROMPT_DELAY_MS = 100;

/** Asks users who are due for it to declare income and operator, at each visit of the home screen. */
export function useIncomeSourcePrompt() {
  const { navigateToIncomeSource, shouldShowIncomeSource } = useIncomeSourceNavigation();
  useFocusEffect(
    useCallback(() => {
      if (!shouldShowIncomeSource) return;
      const prompt = setTimeout(navigateToIncomeSource, PROMPT_DELAY_MS);
      return () => clearTimeout(prompt);
    }, [shouldShowIncomeSource, navigateToIncomeSource]),
  );
}
