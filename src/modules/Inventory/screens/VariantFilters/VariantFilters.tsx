import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {SelectButton} from '@/modules/Inventory/components/SelectButton';
import {useGetProduct} from '@/modules/Inventory/hooks/useGetProduct';
import type {SelectedOptions, VariantAttribute} from '@/modules/Inventory/types';
import {returnToPrevious} from '@/modules/Inventory/utils/returnToPrevious';
import {
  generateSelectedOptions,
  getUniqueOptionsByAttribute,
  isOptionSelected,
} from '@/modules/Inventory/utils/variantOptions';

/** All options of a product, to list only some of its combinations on the screen below. */
export function VariantFilters({navigation, route}: ScreenProps<'VariantFilters'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variantFilters'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {productId, selectedOptions = {}} = route.params;
  const {product} = useGetProduct({productId});
  const {optionsUnique} = getUniqueOptionsByAttribute(product ?? {});
  const isEmpty = Object.keys(selectedOptions).length === 0;

  const select = (option: VariantAttribute) =>
    navigation.setParams({selectedOptions: generateSelectedOptions(selectedOptions, option)});
  const filterBy = (options: SelectedOptions) => returnToPrevious(navigation, {productId, selectedOptions: options});

  return (
    <ModalBottomSheet
      title={t('title')}
      onClose={navigation.goBack}
      modalScrollContentStyle={style.sections}
      footer={
        <BottomActions>
          <View style={style.buttons}>
            <PrimaryButton text={t('ctaApplyFilters')} disabled={isEmpty} onPress={() => filterBy(selectedOptions)} />
            <PrimaryButton
              text={t('ctaClearFilters')}
              colorScheme="SECONDARY"
              disabled={isEmpty}
              onPress={() => filterBy({})}
            />
          </View>
        </BottomActions>
      }
    >
      {Object.entries(optionsUnique).map(([name, options]) => (
        <View key={name} style={style.section}>
          <Typography role="heading" variant="l" fontWeight="800">
            {name}
          </Typography>
          <View role="group" aria-label={name} style={style.options}>
            {options.map((option) => (
              <View key={`${option.attributeOptionId} ${option.value}`} style={style.option}>
                <SelectButton
                  role="checkbox"
                  ctaText={option.value}
                  isSelected={isOptionSelected(selectedOptions, option)}
                  onPress={() => select(option)}
                />
              </View>
            ))}
          </View>
        </View>
      ))}
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    sections: {minHeight: resPx(410), gap: spacing.l},
    section: {gap: spacing.xs},
    options: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spacing.xxxs},
    // A long name takes the room that it needs.
    option: {minWidth: '25%', maxWidth: '100%', padding: spacing.xxxs},
    buttons: {gap: spacing.xs, paddingTop: spacing.xs},
  });
