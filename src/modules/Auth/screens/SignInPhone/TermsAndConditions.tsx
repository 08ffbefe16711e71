import {useTranslation} from 'react-i18next';
import {TermsCheck} from '@/modules/Auth/components/TermsCheck';

interface TermsAndConditionsProps {
  value: boolean;
  error: boolean;
  disabled: boolean;
  onCheckBoxChange(isAccepted: boolean): void;
}

/** The terms as whoever signs up with a phone number reads them. */
export function TermsAndConditions({onCheckBoxChange, ...state}: TermsAndConditionsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.welcome.signInPhone'});
  const words = [t('accept'), t('termsAndConditions'), `${t('and')} `, t('dataPolicies')] as const;

  return <TermsCheck {...state} words={words} onChange={onCheckBoxChange} />;
}
