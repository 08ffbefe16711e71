import {PrimaryButton} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {AuthSheet} from '@/modules/Auth/components/AuthSheet';
import {TermsCheck} from '@/modules/Auth/components/TermsCheck';
import {AppImage} from '@/modules/core/design/images/AppImage';

interface LoginErrorDrawerProps {
  isVisible: boolean;
  onClose(): void;
  /** The terms are accepted and the user wants an account for the number. */
  onSignUp(): void;
}

/** Says that a number has no account and offers to create one. */
export function LoginErrorDrawer({isVisible, onClose, onSignUp}: LoginErrorDrawerProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signUp'});
  const [isChecked, setIsChecked] = useState(false);
  const [wasPressed, setWasPressed] = useState(false);
  const areTermsMissing = wasPressed && !isChecked;

  const signUp = () => {
    setWasPressed(true);
    if (!isChecked) return;
    onClose();
    onSignUp();
  };

  return (
    <AuthSheet
      isVisible={isVisible}
      picture={<AppImage source="core.error" alt="" />}
      title={t('noAccountErrorTitle')}
      onClose={onClose}
    >
      <TermsCheck value={isChecked} error={areTermsMissing} onChange={setIsChecked} onLeave={onClose} />
      <PrimaryButton
        text={t('noAccountErrorButton')}
        state={areTermsMissing ? 'DISABLED' : 'DEFAULT'}
        onPress={signUp}
      />
    </AuthSheet>
  );
}
