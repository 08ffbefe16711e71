import {FontTypes, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {guardSecondHalf} from 'native-ui-kit/overlays/guardLastPress';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';

/** Names the kinds of filter in use, and clears them all. */
export function SelectedFilters() {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.filters'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {clientsFilter, paymentsFilter, employeesFilter, providersFilter, resetFilters} = useMovementsFiltersStore();

  const titles = [
    clientsFilter.length > 0 && t('clientsTitle'),
    paymentsFilter.length > 0 && t('paymentTypesTitle'),
    employeesFilter.length > 0 && t('employeesTitle'),
    providersFilter.length > 0 && t('providersTitle'),
  ].filter(Boolean);

  const clear = () => {
    // The choice of a period moves up to this place.
    guardSecondHalf();
    resetFilters();
  };

  if (titles.length === 0) return null;

  return (
    <View style={style.bar}>
      <Typography variant="s" fontFamily={FontTypes.Roboto} numberOfLines={1} textStyle={style.text}>
        <Typography variant="s" fontFamily={FontTypes.Roboto700} textStyle={style.lead}>
          {t('filteredBy')}
        </Typography>
        {titles.join(', ')}
      </Typography>
      <Pressable role="button" accessibilityLabel={t('removeFilters')} onPress={clear} style={style.clear}>
        <AppIcon name="trash" size={resPx(22)} color={style.lead.color} />
      </Pressable>
    </View>
  );
}

function createStyles({colors, spacing}: TallimoTheme) {
  const {white} = colors.neutrals;

  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      height: resPx(48),
      paddingLeft: spacing.m,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.primary.primary_700,
      backgroundColor: colors.semantic.info.info_500,
    },
    text: {flex: 1, color: white},
    lead: {color: white},
    clear: {
      height: '100%',
      justifyContent: 'center',
      paddingHorizontal: spacing.m,
      // The usual ring is as blue as the bar.
      outlineColor: white,
      outlineOffset: -5,
    },
  });
}
