import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {guardSecondHalf} from 'native-ui-kit/overlays/guardLastPress';
import {useId, useRef, useState} from 'react';
import {useWatch, type Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {Keyboard, Platform, Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {holdsText} from '@/modules/core/utils/holdsText';
import {useGetAttributesByStore} from '@/modules/Inventory/hooks/useGetAttributesByStore';
import type {StoreAttribute} from '@/modules/Inventory/types';
import {AttributeNameInput} from './AttributeNameInput';
import type {AttributeFormValues} from './useAttributeForm';
import {useFocusLeaving} from './useFocusLeaving';

interface AutocompleteAttributeNameInputProps {
  control: Control<AttributeFormValues>;
  /** Gets nothing when the name was emptied. */
  onSelect: (attribute?: StoreAttribute) => void;
}

/** The name of an attribute, with those of the store to choose from. */
export function AutocompleteAttributeNameInput({control, onSelect}: AutocompleteAttributeNameInputProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variantForm'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {attributes} = useGetAttributesByStore();
  const name = useWatch({control, name: 'name'});
  const [isOpen, setIsOpen] = useState(false);
  const listId = useId();
  const container = useRef<View>(null);
  const focusProps = useFocusLeaving(container, () => setIsOpen(false));
  const suggestions = attributes.filter((attribute) => holdsText(attribute.name, name));
  const hasList = isOpen && suggestions.length > 0;

  const type = (typed: string) => {
    setIsOpen(true);
    if (!typed.trim()) onSelect();
  };
  const select = (attribute: StoreAttribute) => {
    // What comes up below the list has buttons that remove it.
    guardSecondHalf();
    onSelect(attribute);
    setIsOpen(false);
    Keyboard.dismiss();
  };

  return (
    <View ref={container} style={style.container}>
      <AttributeNameInput
        control={control}
        listId={hasList ? listId : undefined}
        onFocus={() => setIsOpen(true)}
        onTyped={type}
        {...focusProps}
      />
      {hasList && (
        <ScrollView
          nestedScrollEnabled
          {...LISTBOX}
          aria-label={t('name')}
          nativeID={listId}
          keyboardShouldPersistTaps="handled"
          style={style.list}
        >
          {suggestions.map((attribute) => (
            <Pressable
              key={attribute.id}
              role="option"
              onPress={() => select(attribute)}
              style={({pressed}) => [style.suggestion, pressed && style.pressed]}
            >
              <Typography numberOfLines={1}>{attribute.name}</Typography>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/** A role that the types lack; phones pass over it. */
const LISTBOX = {role: 'listbox'} as object;

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    container: {zIndex: 1},
    // Over the fields below, which stay in their places.
    list: {
      position: 'absolute',
      top: '100%',
      width: '100%',
      maxHeight: resPx(Platform.OS === 'android' ? 140 : 180),
      marginTop: spacing.xxxs,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: colors.neutrals.gray_500,
      backgroundColor: colors.neutrals.white,
      boxShadow: '0 4px 12px rgba(26, 39, 50, 0.12)',
    },
    suggestion: {justifyContent: 'center', minHeight: 44, paddingHorizontal: spacing.m},
    pressed: {backgroundColor: colors.neutrals.gray_200},
  });
