/*
 * Joins a label, a button with an explanation and a decimal field for the cost. The value lives in
 * the caller's form. It is also watched here, so that a change can be copied to the store for new
 * variants, from which combinations made later take it. Texts and field name have defaults that a
 * form can replace.
 */
import {resPx, Tooltip, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useWatch, type FieldValues} from 'react-hook-form';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {FieldOf} from '@/modules/core/forms/useField';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {DecimalField, type NumberInputProps} from './DecimalField';
import {FieldLabel} from './FieldLabel';

/**
 * `Values` is what the form holds and `Output` what it gives after validation. The field that is
 * named must hold a number or undefined.
 */
interface CostInputProps<Values extends FieldValues, Output> extends NumberInputProps<Values, Output> {
  label?: string;
  tooltipText?: string;
  tooltipTestID?: string;
  /** Combinations made next begin with this cost. */
  storeValue?: boolean;
}

/** What the shop itself pays for a product or for one of its combinations. */
export function CostInput<Values extends FieldValues & {cost?: number}, Output>({
  control,
  fieldName = 'cost' as FieldOf<number | undefined, Values, Output>['name'],
  label,
  tooltipText,
  tooltipTestID = 'cost-input-tooltip',
  storeValue = true,
  ...fieldProps
}: CostInputProps<Values, Output>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});
  const {isRestaurant} = useIsStoreTypeRestaurant();
  // Watching makes the component render again at each change of this field, which is what lets the
  // effect below see the new cost.
  const cost: number | undefined = useWatch({control, name: fieldName});
  // Used twice: as the visible text above the field and as the field's accessible name, since the
  // visible label stands outside it.
  const shownLabel = label ?? t('cost');

  // Runs on mounting too, so a cost that the form already has is passed on without any typing.
  useEffect(() => {
    // An empty field and a cost of 0 are both falsy and aren't passed on: typing 12 sends 12, and
    // clearing the field afterwards sends nothing. `getState` writes to the store without
    // subscribing this component to it.
    if (storeValue && cost) useNewVariantStore.getState().setProductCost(cost);
  }, [storeValue, cost]);

  return (
    <View>
      <FieldLabel text={shownLabel}>
        <CostHint
          text={tooltipText ?? t(isRestaurant ? 'costTooltipRestaurant' : 'costTooltip')}
          testID={tooltipTestID}
        />
      </FieldLabel>
      <DecimalField
        control={control}
        name={fieldName}
        accessibilityLabel={shownLabel}
        testID="product-cost-input"
        {...fieldProps}
      />
    </View>
  );
}

/**
 * Keeps its own open state, so opening the explanation doesn't render the field again. The text is
 * also the button's accessible name, which lets a screen reader give the explanation without
 * opening the bubble.
 */
function CostHint({text, testID}: {text: string; testID: string}) {
  const {style} = useThemedStyleAdapter(createStyles);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Tooltip
      label={text}
      labelWidth={resPx(206)}
      isVisible={isOpen}
      showChildInTooltip={false}
      onClose={() => setIsOpen(false)}
      contentStyle={style.bubble}
    >
      <Pressable
        role="button"
        accessibilityLabel={text}
        hitSlop={12}
        onPress={() => setIsOpen(true)}
        style={style.badge}
        testID={testID}
      >
        <AppIcon name="info" size={resPx(16)} color={style.bubble.backgroundColor} />
      </Pressable>
    </Tooltip>
  );
}

/**
 * The icon takes its colour from the background of `bubble`, so a change there recolours both.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    badge: {
      padding: resPx(2),
      borderRadius: resPx(10),
      backgroundColor: colors.neutrals.gray_400,
    },
    bubble: {
      minHeight: resPx(120),
      justifyContent: 'center',
      padding: spacing.s,
      backgroundColor: colors.secondary.secondary_500,
    },
  });
