/*
 * Draws a horizontal row of filter chips, headed by a button for the full set of options and a
 * chip that stands for all of them. The selection belongs to the caller: it comes in as
 * `selectedOptions`, and presses go out through `onSelectOption` and `onFilterConfig` without
 * changing anything here. The one value kept here is the animated offset of `useScrollHint`, which
 * shifts the whole row for a moment.
 */
import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Animated, FlatList, Platform, StyleSheet, View} from 'react-native';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import type {SelectedOptions, VariantAttribute} from '@/modules/Inventory/types';
import {isOptionSelected} from '@/modules/Inventory/utils/variantOptions';
import {Badge} from './Badge';
import {SelectButton} from './SelectButton';

interface VariantFilterOptionsProps {
  options: VariantAttribute[];
  selectedOptions: SelectedOptions;
  /** Opens all options in a sheet. */
  onFilterConfig: () => void;
  /**
   * Called without an option by the chip for all options, which the caller has to take as no
   * filter. The other chips pass their option whether it is selected or not, so adding or removing
   * it is up to the caller.
   */
  onSelectOption: (option?: VariantAttribute) => void;
}

/** The options of a product in a row above its combinations, to list only some of these. */
export function VariantFilterOptions({
  options,
  selectedOptions,
  onFilterConfig,
  onSelectOption,
}: VariantFilterOptionsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variantFilters'});
  const {style} = useThemedStyleAdapter(createStyles);
  const translateX = useScrollHint();
  // Counts the keys, so an empty object means no filter: the badge is hidden and the chip for all
  // options is ticked. With two keys the badge shows 2 and that chip is unticked.
  const selectedCount = Object.keys(selectedOptions).length;

  return (
    <View style={style.strip}>
      <Animated.View style={{transform: [{translateX}]}}>
        <FlatList
          horizontal
          role="group"
          aria-label={t('title')}
          data={options}
          keyExtractor={({attributeOptionId, value}) => `${attributeOptionId} ${value}`}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={style.chips}
          ListHeaderComponentStyle={style.head}
          ListHeaderComponent={
            <>
              <View>
                <RoundedButton
                  icon="filter"
                  iconSize={resPx(18)}
                  size={40}
                  accessibilityLabel={t('title')}
                  onPress={onFilterConfig}
                />
                {selectedCount > 0 && (
                  <View style={style.badge}>
                    <Badge text={String(selectedCount)} size={22} />
                  </View>
                )}
              </View>
              <SelectButton
                role="checkbox"
                ctaText={t('allOptions')}
                isSelected={selectedCount === 0}
                onPress={() => onSelectOption()}
              />
            </>
          }
          renderItem={({item}) => (
            <SelectButton
              isInRow
              role="checkbox"
              ctaText={item.value}
              isSelected={isOptionSelected(selectedOptions, item)}
              onPress={() => onSelectOption(item)}
            />
          )}
        />
      </Animated.View>
    </View>
  );
}

/** A short move to both sides, once the screen has come in, shows that the row scrolls. */
function useScrollHint() {
  // Typed as the navigation of a stack, because `transitionEnd` is an event of stack navigators
  // that the general type doesn't know.
  const navigation = useNavigation<StackNavigationProp<Screens>>();
  // The lazy initializer makes the value once, so that later renders keep the same one and don't
  // break off a running movement.
  const [translateX] = useState(() => new Animated.Value(0));

  // `addListener` returns the function that unsubscribes, and the effect returns it in turn as its
  // cleanup, so that no listener outlives the component.
  useEffect(() => {
    // The native driver can animate a `transform`, but it doesn't exist on the web, where
    // JavaScript has to do it.
    const moveTo = (toValue: number, duration: number) =>
      Animated.timing(translateX, {toValue, duration, useNativeDriver: Platform.OS !== 'web'});
    // Moves a scaled 16 to the left, then across to 16 on the right, then home, in 600 ms
    // altogether. The middle step takes twice as long because it covers twice the distance. The
    // last one must end at 0, or the row would stay shifted.
    const hint = Animated.sequence([moveTo(-resPx(16), 150), moveTo(resPx(16), 300), moveTo(0, 150)]);
    return navigation.addListener('transitionEnd', () => hint.start());
  }, [navigation, translateX]);

  return translateX;
}

/**
 * The strip stays in place and cuts the row off at its edges while the hint moves it sideways.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    strip: {overflow: 'hidden', backgroundColor: colors.neutrals.white},
    chips: {alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.xs, paddingHorizontal: spacing.m},
    head: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    badge: {position: 'absolute', top: -5, right: -5, pointerEvents: 'none'},
  });
