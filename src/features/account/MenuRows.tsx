/*
 * Draws a list of account rows that share one press handler, and drops the border of the last.
 */
import { useCallback } from 'react';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { AccountItem, type AccountItemProps } from './AccountItem';

/** The rows of one card, each of which leads to its screen or page. */
export function MenuRows({ rows }: { rows: readonly AccountItemProps[] }) {
  const { navigate } = useAppNavigation();
  const { customNavigate } = useCustomNavigation();
  // A screen name wins over a link: a row with both goes to the screen and its link is ignored. A
  // row with neither does nothing when pressed. useCallback keeps one handler until a navigation
  // function changes.
  const handleAccountPress = useCallback(
    (navigateTo?: string, openUrlExternally?: boolean, link?: string) => {
      if (navigateTo) navigate(navigateTo);
      else if (link) customNavigate({ route: link, openUrlExternally });
    },
    [navigate, customNavigate],
  );

  return rows.map((row, index) => (
    <AccountItem
      {...row}
      key={row.id}
      disableBorder={index === rows.length - 1}
      handleAccountPress={handleAccountPress}
    />
  ));
}
