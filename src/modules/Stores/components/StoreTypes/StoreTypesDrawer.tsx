import {
  Drawer,
  InputV2,
  PrimaryButton,
  resPx,
  Typography,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {useEffect, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Dimensions, ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {OtherStoreTypeId} from '@/data/storeTypes/storeTypeKeys';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useStoreTypes} from '@/modules/core/stores/useStoreTypes';
import {EventNames} from '@/modules/core/tables/eventNames';
import {validateStoreTypeInput} from '@/modules/Onboarding/utils/nameValidation';
import {StoreTypeRow} from './StoreTypeRow';

/** A listed type, or the one for all others with a name in the user's own words. */
interface ChosenType {
  id?: number;
  name: string;
}

interface StoreTypesDrawerProps {
  isOpenModal?: boolean;
  setOpenModal: (isOpen: false) => void;
  /** Name and id of the type that is chosen when it opens. */
  value?: string;
  valueId?: number;
  onChange: (choice: Required<ChosenType>) => void;
}

const SHEET_HEIGHT = Dimensions.get('window').height * 0.8;

/** Lets the user pick what a store sells from the country's list, or write it. */
export function StoreTypesDrawer({isOpenModal = false, setOpenModal, ...choiceProps}: StoreTypesDrawerProps) {
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const close = () => setOpenModal(false);
  // So that the list is there when the drawer opens.
  useStoreTypes();

  return (
    <Drawer isOpen={isOpenModal} onClose={close} customStyles={{container: style.sheet}}>
      <StoreTypeChoice {...choiceProps} onConfirm={close} />
    </Drawer>
  );
}

type StoreTypeChoiceProps = Omit<StoreTypesDrawerProps, 'isOpenModal' | 'setOpenModal'> & {onConfirm: () => void};

function StoreTypeChoice({value = '', valueId, onChange, onConfirm}: StoreTypeChoiceProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding'});
  const {storeTypes} = useStoreTypes();
  const list = useRef<ScrollView>(null);
  const isWriting = useRef(false);
  const [choice, setChoice] = useState<ChosenType>({id: valueId, name: value});

  const {id, name} = choice;
  const isTyped = id === OtherStoreTypeId;
  const error = isTyped ? validateStoreTypeInput(name, t) : undefined;

  useEffect(() => {
    if (error) list.current?.scrollToEnd();
  }, [error]);

  const confirm = () => {
    if (id === undefined) return;
    if (isTyped) {
      createAnalyticsEvent({eventName: EventNames.appStoreCategoryChanged, params: {store_type: name.trim()}});
    }
    onChange({id, name});
    onConfirm();
  };

  return (
    <>
      <Typography role="heading" variant="xl" fontWeight="800">
        {t('createStore.storeType')}
      </Typography>
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        // The keyboard takes room from the list below the field that has called it.
        onLayout={() => isWriting.current && list.current?.scrollToEnd()}
      >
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
          containerStyle={styles.ownWords}
          value={isTyped ? name : ''}
          error={error}
          onFocus={() => {
            isWriting.current = true;
          }}
          onBlur={() => {
            isWriting.current = false;
          }}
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

const styles = StyleSheet.create({
  list: {flex: 1},
  ownWords: {marginVertical: resPx(16)},
});

const createStyles = ({corners, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    sheet: {
      height: SHEET_HEIGHT,
      // Lower while the keyboard is up, but never under the status bar.
      flexShrink: 1,
      marginTop: insets.top + spacing.m,
      gap: resPx(16),
      padding: spacing.m,
      paddingBottom: spacing.m + insets.bottom,
      borderTopLeftRadius: corners.xxl,
      borderTopRightRadius: corners.xxl,
    },
  });
