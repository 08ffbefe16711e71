import {useNavigation, type NavigationProp} from '@react-navigation/native';
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {CheckBox} from '@/modules/Auth/components/CheckBox';
import type {AuthParamList} from '@/modules/Auth/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';

interface TermsCheckProps {
  /** The sentence in its parts; the second and the fourth open a document. It has a usual one. */
  words?: readonly [start: string, terms: string, between: string, dataPolicy: string];
  value: boolean;
  error: boolean;
  disabled?: boolean;
  onChange(isAccepted: boolean): void;
  /** Called before a document opens. */
  onLeave?(): void;
}

/** The box to tick before an account is created. */
export function TermsCheck({words, value, error, disabled = false, onChange, onLeave}: TermsCheckProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth'});
  const sentence = words ?? [
    `${t('signUp.agreeTerms')} `,
    t('signUp.terms'),
    ` ${t('signUp.separatorTermsAndPolices')} `,
    t('signUp.dataPolicy'),
  ];
  const navigation = useNavigation<NavigationProp<AuthParamList>>();
  const {style} = useThemedStyleAdapter(createStyles, {error});
  const [start, terms, between, dataPolicy] = sentence;

  const toggle = () => {
    const event = {eventName: 'app_registration_tyc_checked', args: {checked: !value}};
    NewGlobalEvent({AmplitudeEvents: [event], BrazeEvents: [event]});
    onChange(!value);
  };

  const renderLink = (text: string, source: string, testID: string) => (
    <Typography
      variant="s"
      fontWeight="800"
      role="link"
      textStyle={[style.text, style.link]}
      testID={testID}
      onPress={() => {
        onLeave?.();
        navigation.navigate('WebViewDocs', {source});
      }}
    >
      {text}
    </Typography>
  );

  return (
    <View style={style.row}>
      <Pressable
        role="checkbox"
        aria-checked={value}
        aria-disabled={disabled}
        accessibilityLabel={sentence.join('').replace(/\s+/g, ' ')}
        disabled={disabled}
        style={touchTarget(resPx(24))}
        onPress={toggle}
      >
        <CheckBox isChecked={value} style={error && style.missing} />
      </Pressable>
      <Typography variant="s" textStyle={[style.text, style.sentence]}>
        {start}
        {renderLink(terms, t('termsAndConditionsV2.url'), 'terms')}
        {between}
        {renderLink(dataPolicy, t('dataPolicy.url'), 'dataPolicies')}
      </Typography>
    </View>
  );
}

const createStyles = ({colors, spacing, error}: TallimoTheme & {error: boolean}) => {
  const {danger_500} = colors.semantic.danger;

  return StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.s},
    missing: {borderColor: danger_500},
    text: {color: error ? danger_500 : colors.neutrals.gray_800},
    sentence: {flex: 1},
    link: {textDecorationLine: 'underline'},
  });
};
