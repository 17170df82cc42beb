/*
 * Shows a coloured strip while something is wrong with the account, and nothing otherwise. The
 * status comes from `useAccountStatus`, passes through `useAtRest` and picks an entry of
 * `STRIP_TITLE_CONFIG`, which settles the colours, the text and where a press leads.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { AGGREGATE_STATUS_KEYS } from '@/config/constants/trading';
import { routes } from '@/config/web-app/routes';
import { CautionIcon } from '@/design-system/icons/CautionIcon';
import { ChevronRightIcon } from '@/design-system/icons/ChevronRightIcon';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { SmB, SmR } from '@/design-system/text/Text';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { homeStyles } from '../homeStyles';
import { useAtRest } from '../useAtRest';
import { useAccountStatus } from './useAccountStatus';

const { LIQUIDATION_RISK, REDUCE_ONLY, UNDER_LIQUIDATION } = AGGREGATE_STATUS_KEYS;

/**
 * Needs an entry for each status that `useAccountStatus` can return, as the component takes the
 * entry apart unchecked. `tone` names both the theme colours and the start of the text colour, and
 * the titles end a translation key: `no_margin` is looked up as
 * `homeAndAccount:accountStatus.no_margin`.
 */
const STRIP_TITLE_CONFIG = {
  [LIQUIDATION_RISK]: {
    tone: 'warning',
    title: 'liquidation_risk',
    way: {
      title: 'act_now',
      route: `${routes.account.positions}?wallet_active_tab=risk and margin`,
    },
  },
  [UNDER_LIQUIDATION]: { tone: 'negative', title: 'under_liquidation', way: undefined },
  [REDUCE_ONLY]: {
    tone: 'warning',
    title: 'no_margin',
    way: { title: 'add_funds', route: routes.account.deposit },
  },
} as const;

/** Warns of an account that can lose its positions or take no new ones. */
export function AccountStatusStrip() {
  const { t } = useTranslation();
  const { colors } = useUnistyles().theme;
  const { customNavigate } = useCustomNavigation();
  const status = useAtRest(useAccountStatus());
  // Must stay below the hooks: React needs them in the same order whether there is a status or
  // not.
  if (!status) return null;

  const { tone, title, way } = STRIP_TITLE_CONFIG[status];
  const { bg, border, text } = colors[tone];
  // Without a `way` there is nowhere to go, so the press is disabled, the title is centred and
  // screen readers meet an alert instead of a button.
  return (
    <Pressable
      accessibilityRole={way ? 'button' : 'alert'}
      disabled={!way}
      onPress={() => way && customNavigate({ route: way.route })}
      style={[
        homeStyles.sideMargin,
        gutters.md1BMargin,
        styles.strip,
        { backgroundColor: bg.muted, borderColor: border.muted },
        !way && styles.centered,
      ]}
      {...testProps('account-status-strip')}
    >
      <CautionIcon color={text.onMuted} />
      <SmR color={`${tone}.text.onMuted`} style={styles.title}>
        {t(`homeAndAccount:accountStatus.${title}`)}
      </SmR>
      {way && (
        <View style={styles.way}>
          <SmB color={`${tone}.text.onMuted`}>{t(`homeAndAccount:accountStatus.${way.title}`)}</SmB>
          <ChevronRightIcon color={text.onMuted} size="xs" />
        </View>
      )}
    </Pressable>
  );
}

/**
 * A long title shrinks and wraps, while the automatic margin pushes the `way` to the far edge.
 */
const styles = StyleSheet.create(({ cornerRadius, spacing }) => ({
  strip: {
    alignItems: 'center',
    borderRadius: cornerRadius.lg,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.xs,
    minHeight: 40,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
  },
  centered: { justifyContent: 'center' },
  title: { flexShrink: 1 },
  way: { alignItems: 'center', flexDirection: 'row', marginLeft: 'auto' },
}));
