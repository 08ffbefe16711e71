import {
  BottomOffCanvasModal,
  Icon,
  PrimaryButton,
  resPx,
  Typography,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {TermsCheck} from '@/modules/Auth/components/TermsCheck';

interface LoginErrorDrawerProps {
  isVisible: boolean;
  onClose(): void;
  /** The terms are accepted and the user wants an account for the number. */
  onSignUp(): void;
}

/** Says that a number has no account and offers to create one. */
export function LoginErrorDrawer({isVisible, onClose, onSignUp}: LoginErrorDrawerProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signUp'});
  const {style} = useThemedStyleAdapter(createStyles);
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
    <BottomOffCanvasModal
      isVisible={isVisible}
      CloseIcon={CloseIcon}
      onClose={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
    >
      <View style={style.content}>
        <Icon name="UserCircle" width={resPx(56)} height={resPx(56)} style={style.picture} />
        <Typography role="heading" fontWeight="800" textStyle={style.title}>
          {t('noAccountErrorTitle')}
        </Typography>
        <TermsCheck
          words={[
            `${t('agreeTerms')} `,
            t('terms'),
            ` ${t('separatorTermsAndPolices')} `,
            t('dataPolicy'),
          ]}
          value={isChecked}
          error={areTermsMissing}
          onChange={setIsChecked}
          onLeave={onClose}
        />
        <PrimaryButton
          text={t('noAccountErrorButton')}
          state={areTermsMissing ? 'DISABLED' : 'DEFAULT'}
          onPress={signUp}
        />
      </View>
    </BottomOffCanvasModal>
  );
}

const CloseIcon = () => <Icon name="RoundedCloseIcon" width={resPx(24)} height={resPx(24)} />;

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {gap: spacing.l, paddingBottom: spacing.m},
    picture: {alignSelf: 'center'},
    title: {textAlign: 'center'},
  });
