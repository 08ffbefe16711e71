import {InputV2, PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {z} from 'zod';
import {useSession} from '@/modules/core/session/SessionContext';
import {ReportNotice} from './ReportNotice';
import type {ReportRange} from './useBalanceReportPayload';
import {useSendReportByEmailAlertText} from './useSendReportByEmailAlertText';

const emailSchema = z.email();

interface SendReportByEmailProps {
  range: ReportRange;
  onSend: (email: string) => void;
}

/** Asks for the address to which a long report goes. */
export function SendReportByEmail({range, onSend}: SendReportByEmailProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.reportsDrawer'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {user, store} = useSession();
  const [typedEmail, setTypedEmail] = useState<string>();
  const shownEmail = typedEmail ?? (user.email || store.email || '');
  // Keyboards add a blank to what they suggest.
  const email = shownEmail.trim();
  const isValid = emailSchema.safeParse(email).success;

  return (
    <View style={style.column}>
      <ReportNotice {...useSendReportByEmailAlertText(range)} />
      <InputV2
        required
        label={t('emailInputLabel')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        clearTextOnFocus={false}
        value={shownEmail}
        error={typedEmail === undefined || isValid ? undefined : t('emailGeneralError')}
        onChangeText={setTypedEmail}
        testID="email-input"
      />
      <PrimaryButton
        text={t('drawerTitle1')}
        disabled={!isValid}
        onPress={() => onSend(email)}
        testID="send-report-button"
      />
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({column: {gap: spacing.m}});
