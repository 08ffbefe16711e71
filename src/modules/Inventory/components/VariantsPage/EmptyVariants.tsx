/*
 * Fills the page of a product without variants with a picture, a short text and two buttons. The
 * first logs an analytics event and then opens `CreateAttribute`, where the way to a variant
 * begins. The second runs the function that `useSupportChat` returns.
 */
import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {useSupportChat} from '@/modules/core/support/useSupportChat';
import {EventNames} from '@/modules/core/tables/eventNames';

/** The way to the first variant of a product. */
export function EmptyVariants() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.emptyVariants'});
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation();
  // Hooks can't be called in a press handler, so this one runs at render and the button gets the
  // function it returns.
  const askForHelp = useSupportChat();

  // The event is sent on the press, before the next screen opens, so it counts attempts and not
  // variants that were really made. Its result isn't awaited, and navigation follows at once.
  const addVariant = () => {
    createAnalyticsEvent({eventName: EventNames.appAddVariantStarted});
    navigation.navigate('CreateAttribute');
  };

  return (
    <ScrollView contentContainerStyle={style.page}>
      <AppImage
        source="modules.inventory.empty"
        resizeMode="contain"
        style={style.image}
        testID="emptyVariants-image"
      />
      <Typography role="heading" variant="xl" fontWeight="800" textStyle={style.text}>
        {t('title')}
      </Typography>
      <Typography textStyle={[style.text, style.subtitle]}>{t('subtitle')}</Typography>
      <View style={style.buttons}>
        <PrimaryButton text={t('addVariant')} testID="emptyVariants-addVariant" onPress={addVariant} />
        <PrimaryButton colorScheme="SECONDARY" icon="WhatsappIcon" text={t('helpCta')} onPress={askForHelp} />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches the content to at least the height of the scroll view, which gives
 * `justifyContent` the room to centre it. Content taller than that still grows and scrolls, which
 * a fixed height would prevent.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      padding: spacing.m,
    },
    image: {width: resPx(120), height: resPx(120)},
    text: {textAlign: 'center'},
    subtitle: {color: colors.neutrals.gray_800},
    buttons: {width: '100%', gap: spacing.xs, marginTop: spacing.m},
  });
