import {resPx, Tooltip, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useWatch, type Control, type FieldValues} from 'react-hook-form';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {FieldOf} from '@/modules/core/forms/useField';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {DecimalField} from './DecimalField';
import {FieldLabel} from './FieldLabel';

interface CostInputProps<Values extends FieldValues, Output> {
  control: Control<Values, unknown, Output>;
  tooltipText?: string;
  /** Combinations made next begin with this cost. */
  storeValue?: boolean;
}

/** What the shop itself pays for a product or for one of its combinations. */
export function CostInput<Values extends FieldValues & {cost?: number}, Output>({
  control,
  tooltipText,
  storeValue = true,
}: CostInputProps<Values, Output>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const name = 'cost' as FieldOf<number | undefined, Values, Output>['name'];
  const cost: number | undefined = useWatch({control, name});

  useEffect(() => {
    if (storeValue && cost) useNewVariantStore.getState().setProductCost(cost);
  }, [storeValue, cost]);

  return (
    <View>
      <FieldLabel text={t('cost')}>
        <CostHint text={tooltipText ?? t(isRestaurant ? 'costTooltipRestaurant' : 'costTooltip')} />
      </FieldLabel>
      <DecimalField control={control} name={name} accessibilityLabel={t('cost')} testID="product-cost-input" />
    </View>
  );
}

function CostHint({text}: {text: string}) {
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
        testID="cost-input-tooltip"
      >
        <AppIcon name="info" size={resPx(16)} color={style.bubble.backgroundColor} />
      </Pressable>
    </Tooltip>
  );
}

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
