/*
 * Shows a round button that opens the `ProductSorting` screen, provided that the feature flag for
 * sorting is on. `useProductSortingStatus` drives what surrounds it: a badge while
 * `isOrderingEnabled` holds, and a tooltip that needs both the caller's `hasHint` and the hook's
 * `showOrderingTooltip`. Closing the tooltip is handed back to the hook, as nothing is stored
 * here.
 */
import {useNavigation} from '@react-navigation/native';
import {resPx, SpokenText, Tooltip, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {useProductSortingStatus} from '@/modules/Inventory/hooks/useProductSortingStatus';
import {Badge} from './Badge';

/**
 * The flag is read in a component of its own, so that the hooks of `ButtonWithHint` don't run at
 * all while it is off. In a single component they would have to run before the early return.
 */
export function SortingButton({hasHint}: {hasHint: boolean}) {
  const {clientStateOn} = useSplitIO(SplitIOTreatmentNames.AppSorting);
  return clientStateOn ? <ButtonWithHint hasHint={hasHint} /> : null;
}

function ButtonWithHint({hasHint}: {hasHint: boolean}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.sorting'});
  const {style} = useThemedStyleAdapter(sortingButtonStyles);
  const navigation = useNavigation();
  const {isOrderingEnabled, showOrderingTooltip, handleCloseTooltip} = useProductSortingStatus();
  const {gray_900, white} = style.colors;

  return (
    <Tooltip
      isVisible={hasHint && showOrderingTooltip}
      onClose={handleCloseTooltip}
      isModal={false}
      contentStyle={style.styles.bubble}
      content={
        <>
          <Typography variant="s" fontWeight="800" color={white}>
            {t('buttonSortingTooltip.title')}
          </Typography>
          <SpokenText variant="s" color={white}>
            {t('buttonSortingTooltip.subTitle')}
          </SpokenText>
        </>
      }
    >
      <RoundedButton
        icon="orderBy"
        iconSize={resPx(20)}
        size={40}
        iconColor={white}
        bgColor={gray_900}
        accessibilityLabel={t('title')}
        onPress={() => navigation.navigate('ProductSorting')}
      />
      {isOrderingEnabled && (
        <View style={style.styles.badge}>
          <Badge />
        </View>
      )}
    </Tooltip>
  );
}

/**
 * The neutral colours are returned beside the style sheet because the button and the texts take
 * them as props. The badge sticks out by 5 at the top right corner and lets touches through, so
 * that it doesn't block that part of the button.
 */
const sortingButtonStyles = ({colors}: TallimoTheme) => ({
  colors: colors.neutrals,
  styles: StyleSheet.create({
    bubble: {maxWidth: resPx(260), backgroundColor: colors.semantic.info.info_500},
    badge: {position: 'absolute', top: -5, right: -5, zIndex: 1, pointerEvents: 'none'},
  }),
});
