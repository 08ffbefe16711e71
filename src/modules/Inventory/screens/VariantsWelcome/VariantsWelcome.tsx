import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {EventNames} from '@/modules/core/tables/eventNames';
import {FirstTime} from '@/modules/Inventory/hooks/useGetFirstTime';
import {useSetFirstTime} from '@/modules/Inventory/hooks/useSetFirstTime';

/** Tells once that products can have variants. */
export function VariantsWelcome({navigation}: ScreenProps<'VariantsWelcome'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variantsWelcome'});
  const {style} = useThemedStyleAdapter(variantsWelcomeStyles);
  const {setFirstTimeFn} = useSetFirstTime();

  // Once it is open it counts as seen, however it is closed.
  const rememberShown = useEffectEvent(() => setFirstTimeFn({[FirstTime.PRODUCT_VARIANT_MODAL_SHOWED]: true}));
  useEffect(() => void rememberShown(), []);

  const explore = () => {
    createAnalyticsEvent({eventName: EventNames.appExploreVariants});
    navigation.goBack();
    navigation.navigate('CreateProductPage');
  };

  return (
    <ModalBottomSheet
      onClose={navigation.goBack}
      modalHeaderStyle={style.noHeader}
      modalContentStyle={style.content}
      footer={
        <BottomActions>
          <PrimaryButton text={t('ctaLabel')} onPress={explore} />
        </BottomActions>
      }
    >
      <AppImage source="modules.inventory.productVariant" resizeMode="contain" height={resPx(340)} />
      <Typography role="heading" variant="l" fontWeight="800" textStyle={[style.text, style.title]}>
        {t('title')}
      </Typography>
      <Typography textStyle={style.text}>{t('subtitle')}</Typography>
    </ModalBottomSheet>
  );
}

const variantsWelcomeStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    // The picture reaches the edges of the sheet.
    noHeader: {display: 'none'},
    content: {paddingHorizontal: 0, paddingTop: 0},
    text: {paddingHorizontal: spacing.m, textAlign: 'center'},
    title: {marginTop: spacing.m, marginBottom: spacing.xs},
  });
