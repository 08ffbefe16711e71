/*
 * Shows a drawer in which one choice, an id with a name, is kept locally until the button confirms
 * it. The rows of the list and the text field write to that same choice, so picking one replaces
 * the other. Typed text is validated on each render, and an error blocks the button. Confirming
 * hands the choice to `onChange` and then closes the drawer; closing it in another way tells the
 * caller nothing of the choice.
 */
import {
  Drawer,
  InputV2,
  PrimaryButton,
  RadioButton,
  resPx,
  Typography,
  useTheme,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {useEffect, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Dimensions, KeyboardAvoidingView, Platform, Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {OtherStoreTypeId, type StoreTypeIcons} from '@/data/storeTypes/storeTypeKeys';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import type {StoreType} from '@/modules/core/stores/storeTypeDtoToStoreType';
import {useStoreTypes} from '@/modules/core/stores/useStoreTypes';
import {EventNames} from '@/modules/core/tables/eventNames';
import {StoreTypeIconMapper} from '@/modules/Onboarding/components/StoreTypeIconMapper';
import {validateStoreTypeInput} from '@/modules/Onboarding/utils/nameValidation';

/** A listed type, or the one for all others with a name in the user's own words. */
interface ChosenType {
  /**
   * Undefined while nothing is chosen; the text field sets it to `OtherStoreTypeId`.
   */
  id?: number;
  name: string;
}

interface StoreTypesDrawerProps {
  isOpenModal?: boolean;
  setOpenModal: (isOpen: false) => void;
  value?: string;
  valueId?: number;
  /** Whether it opens with nothing chosen instead of the present value. */
  shouldClearState?: boolean;
  onChange: (choice: Required<ChosenType>) => void;
}

/**
 * Measured once when the module loads, so a later change of window size doesn't alter it; a window
 * 800 high gives a sheet of 640.
 */
const SHEET_HEIGHT = Dimensions.get('window').height * 0.8;

/** Lets the user pick what a store sells from the country's list, or write it. */
export function StoreTypesDrawer({isOpenModal = false, setOpenModal, ...choiceProps}: StoreTypesDrawerProps) {
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const close = () => setOpenModal(false);

  // The drawer's own keyboard handling is turned off because the view inside it does that job;
  // with both, the content could be moved twice.
  return (
    <Drawer
      isOpen={isOpenModal}
      onClose={close}
      keyboardAvoidingViewEnabled={false}
      customStyles={{container: style.sheet}}
    >
      <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : 'height'} style={style.column}>
        <StoreTypeChoice {...choiceProps} onConfirm={close} />
      </KeyboardAvoidingView>
    </Drawer>
  );
}

type StoreTypeChoiceProps = Omit<StoreTypesDrawerProps, 'isOpenModal' | 'setOpenModal'> & {onConfirm: () => void};

function StoreTypeChoice({value = '', valueId, shouldClearState = true, onChange, onConfirm}: StoreTypeChoiceProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding'});
  const {storeTypes} = useStoreTypes();
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const list = useRef<ScrollView>(null);
  // The props seed the choice on mount only; a later change of `value` or `valueId` doesn't reach
  // it.
  const [choice, setChoice] = useState<ChosenType>(shouldClearState ? {name: ''} : {id: valueId, name: value});

  const {id, name} = choice;
  const isTyped = id === OtherStoreTypeId;
  // A listed name isn't checked, so an error about typed text vanishes as soon as a row is
  // pressed.
  const error = isTyped ? validateStoreTypeInput(name, t) : undefined;

  // The field with the error is the last item of the scroll view, so scrolling to the end brings
  // its message into view.
  useEffect(() => {
    if (error) list.current?.scrollToEnd();
  }, [error]);

  const confirm = () => {
    // Narrows `id` to a number, which `onChange` requires.
    if (id === undefined) return;
    if (isTyped) {
      // Only the event gets the trimmed text: if validation lets ' Toys ' pass, 'Toys' is reported
      // while `onChange` receives the name with its spaces.
      createAnalyticsEvent({eventName: EventNames.appStoreCategoryChanged, params: {store_type: name.trim()}});
    }
    onChange({id, name});
    onConfirm();
  };

  // The button needs a name and no error, so it is disabled while the choice is empty and again
  // when the typed text is deleted.
  return (
    <>
      <Typography role="heading" variant="xl" fontWeight="800">
        {t('createStore.storeType')}
      </Typography>
      <ScrollView ref={list} keyboardShouldPersistTaps="handled" style={style.list}>
        {storeTypes.map((storeType) => (
          <StoreTypeRow
            key={storeType.id}
            storeType={storeType}
            isChosen={storeType.id === id}
            onPress={() => setChoice({id: storeType.id, name: storeType.description})}
          />
        ))}
        <InputV2
          placeholder={t('createStore.otherOption')}
          accessibilityLabel={t('createStore.otherOption')}
          clearTextOnFocus={false}
          containerStyle={style.ownWords}
          value={isTyped ? name : ''}
          error={error}
          onChangeText={(text) => setChoice({id: OtherStoreTypeId, name: text})}
        />
      </ScrollView>
      <PrimaryButton
        text={t('createStore.continue')}
        disabled={!name || error !== undefined}
        testID="store-type-continue-button"
        onPress={confirm}
      />
    </>
  );
}

interface StoreTypeRowProps {
  storeType: StoreType;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The row and its radio mark both call `onPress`, so a tap on either chooses the type.
 */
function StoreTypeRow({storeType, isChosen, onPress}: StoreTypeRowProps) {
  const {typeKey, icon, description} = storeType;
  const {colors, typographies} = useTheme().theme;
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  // Some types have a drawing under their own key, the others only under the name of their icon.
  const Icon = StoreTypeIconMapper[typeKey as StoreTypeIcons] ?? StoreTypeIconMapper[icon];
  // The icon grows with the large font, to 28 for a font size of 20; the box around it has the
  // same width, so the names line up.
  const edge = typographies.l.fontSize * 1.4;

  return (
    <Pressable role="radio" aria-checked={isChosen} accessibilityLabel={description} onPress={onPress} style={style.row}>
      <View style={{width: edge}}>
        <Icon width={edge} height={edge} color={colors.secondary.secondary_400} />
      </View>
      <Typography textStyle={style.name}>{description}</Typography>
      <RadioButton selected={!isChosen} customRadioButtonIcon={style.mark} onPressRadioButton={onPress} />
    </Pressable>
  );
}

/**
 * Shared by the three components, though only `sheet` reads the insets: it adds the bottom one to
 * its padding, so a spacing of 16 and an inset of 34 give 50.
 */
const createStyles = ({colors, corners, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    sheet: {
      height: SHEET_HEIGHT,
      padding: spacing.m,
      paddingBottom: spacing.m + insets.bottom,
      borderTopLeftRadius: corners.xxl,
      borderTopRightRadius: corners.xxl,
    },
    column: {flex: 1, gap: spacing.m},
    list: {flex: 1},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      minHeight: resPx(52),
      paddingVertical: spacing.xs,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.neutrals.gray_400,
    },
    name: {flex: 1},
    mark: {marginRight: 0},
    ownWords: {marginVertical: spacing.m},
  });
