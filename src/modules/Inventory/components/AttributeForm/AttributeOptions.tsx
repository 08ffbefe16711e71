import {PrimaryButton, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {guardSecondHalf} from 'native-ui-kit/overlays/guardLastPress';
import {useState} from 'react';
import {useFieldArray, useWatch, type Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';
import {Confirm} from '@/modules/core/design/sheets/Confirm';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {AttributeOptionInput} from './AttributeOptionInput';
import {EMPTY_ATTRIBUTE, type AttributeFormValues} from './useAttributeForm';
import {validateVariantOptions} from './validateVariantOptions';

interface AttributeOptionsProps {
  control: Control<AttributeFormValues>;
  /** The product has combinations of the options, which go with them. */
  isEdit?: boolean;
}

/** The options of an attribute, one below the other. */
export function AttributeOptions({control, isEdit = false}: AttributeOptionsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {fields, append, remove, replace} = useFieldArray({control, name: 'options', keyName: 'key'});
  const variantName = useWatch({control, name: 'name'});
  const options = useWatch({control, name: 'options'});
  /** The option that the user is asked about. */
  const [leaving, setLeaving] = useState<number>();
  const duplicates = validateVariantOptions(options).errors.map(({index}) => index);
  const canRemove = options.length > 1 || options.some(({id}) => id);

  const removeOption = (index: number) => {
    // The next one moves up to its place.
    guardSecondHalf();
    setLeaving(undefined);
    if (options.length > 1) remove(index);
    else replace(EMPTY_ATTRIBUTE.options);
  };

  return (
    <View style={style.column}>
      <Typography role="heading" variant="s" fontWeight="800">
        {t('variantForm.options')}
        {variantName ? ` ${t('variantForm.optionsOf', {variantName})}` : ''}
        <Typography variant="s" textStyle={style.required}>
          {'\u00A0*'}
        </Typography>
      </Typography>
      {fields.map(({key}, index) => (
        <View key={key} style={style.row}>
          <AttributeOptionInput control={control} index={index} isDuplicate={duplicates.includes(index)} />
          <RoundedButton
            icon="trash"
            disabled={!canRemove}
            accessibilityLabel={`${t('deleteVariantOptions.ctaDeleteLabel')} ${options[index]?.optionValue ?? ''}`}
            onPress={() => (isEdit && options[index]?.id ? setLeaving(index) : removeOption(index))}
          />
        </View>
      ))}
      <PrimaryButton
        colorScheme="SECONDARY"
        icon="AdditionIcon"
        text={t('variantForm.addOption')}
        onPress={() => append({optionValue: ''})}
      />
      {leaving !== undefined && (
        <ModalBottomSheet allowBackdrop isVisible onClose={() => setLeaving(undefined)}>
          <Confirm
            image="core.delete"
            title={t('confirmDeleteVariantOption.title', {optionName: options[leaving]?.optionValue})}
            subtitle={t('confirmDeleteVariantOption.subtitle')}
            ctaConfirmLabel={t('confirmDeleteVariantOption.ctaDeleteLabel')}
            ctaCancelLabel={t('confirmDeleteVariantOption.ctaCancelLabel')}
            onConfirm={() => removeOption(leaving)}
            onCancel={() => setLeaving(undefined)}
          />
        </ModalBottomSheet>
      )}
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    column: {gap: spacing.s},
    required: {color: colors.semantic.danger.danger_500},
    row: {flexDirection: 'row', alignItems: 'flex-start', gap: spacing.xs},
  });
