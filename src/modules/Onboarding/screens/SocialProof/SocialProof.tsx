import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, resPx, resText, useTheme, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {StoreTypeKey} from '@/data/storeTypes/storeTypeKeys';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {EventNames} from '@/modules/core/tables/eventNames';
import {Layout} from '@/modules/Onboarding/components/Layout';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {EnrichedText} from './EnrichedText';
import {TestimonialCarrousel} from './TestimonialCarrousel';

/** Shows who else keeps their books with the app. */
export function SocialProof() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.socialProof'});
  const {colors} = useTheme().theme;
  const {style} = useThemedStyleAdapter(createStyles);
  const {navigate} = useNavigation();
  const {data, changeOnboardingStatus} = useOnboardingStore();
  const {storeTypeKey, storeTypeName = ''} = data.store_type_selection;

  // Some names explain themselves in brackets.
  const storeType = storeTypeName.replace(/\s*\(.*\)/, '').toLocaleLowerCase();
  const title =
    storeTypeKey === StoreTypeKey.other
      ? t('title.other', {returnObjects: true})
      : t('title.storeType', {returnObjects: true, storeType});

  const handleContinue = () => {
    createAnalyticsEvent({eventName: EventNames.appOnboardingSocialProofCompleted});
    changeOnboardingStatus('milestone_selection');
    navigate('MilestoneSelection');
  };

  return (
    <Layout
      currentStep={6}
      backgroundColor={colors.primary.primary_500}
      Footer={<PrimaryButton text={t('buttonText')} testID="continue-button" onPress={handleContinue} />}
    >
      <View style={style.content}>
        <View style={style.title}>
          <AppImage
            source={require('@/modules/Onboarding/pictures/fiveStars.png')}
            resizeMode="contain"
            width={resPx(118)}
            height={resPx(118)}
          />
          <EnrichedText
            role="heading"
            text={title}
            variant="xl"
            textColor={colors.neutrals.gray_900}
            textStyle={style.titleText}
          />
        </View>
        <TestimonialCarrousel />
        <View style={style.customers}>
          <AppImage
            source={require('@/modules/Onboarding/pictures/customerFaces.png')}
            resizeMode="contain"
            width={resPx(128)}
            height={resPx(39)}
            testID="user-avatars"
          />
          <EnrichedText
            text={t('footer', {returnObjects: true})}
            fontSize={resText(16)}
            textColor={colors.neutrals.gray_900}
            textStyle={style.footerText}
          />
        </View>
      </View>
    </Layout>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {flexGrow: 1, justifyContent: 'space-between', gap: spacing.l},
    title: {gap: spacing.xs},
    titleText: {lineHeight: resText(28)},
    customers: {alignItems: 'center', gap: spacing.m},
    footerText: {textAlign: 'center'},
  });
