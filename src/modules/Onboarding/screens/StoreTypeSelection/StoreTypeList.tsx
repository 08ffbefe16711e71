/*
 * Shows the outcome of a store type search in one of three forms: placeholders while it loads, a
 * grid of cards when something was found, or a message when nothing was. The last two can add a
 * text field for the owner's own words. No state lives here, so choice, text and validation come
 * in as props and changes go out through callbacks. That is why the typed words survive when
 * loading takes the field off the screen.
 */
import {InputV2, resPx, useTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {StoreTypeKey} from '@/data/storeTypes/storeTypeKeys';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {GenericError} from '@/modules/core/design/states/GenericError';
import type {FoundStoreType} from './apiStoreTypeSearchRepository';
import {SkeletonStoreTypeCard, StoreTypeCard} from './StoreTypeCard';

interface StoreTypeListProps {
  storeTypes: FoundStoreType[];
  hasFailed: boolean;
  onRetry: () => void;
  /**
   * Null and undefined both mean that no card is selected.
   */
  selectedStoreTypeKey?: string | null;
  onStoreTypeSelect: (typeKey: string) => void;
  customStoreType: string;
  handleOtherStoreTypeChange: (text: string) => void;
  validationMessage?: string;
}

/** What the search has found, and a field for what it hasn't. */
export function StoreTypeList({isLoading, ...props}: StoreTypeListProps & {isLoading: boolean}) {
  // Loading goes before everything else, so neither earlier cards nor an error show during a new
  // search.
  if (isLoading) return <StoreTypeListLoading />;
  // An empty list may mean no match or a failed search; `hasFailed` tells the two apart in
  // StoreTypeListEmpty.
  return props.storeTypes.length > 0 ? <StoreTypeListContent {...props} /> : <StoreTypeListEmpty {...props} />;
}

/**
 * Five places fill two rows and half of a third.
 */
const StoreTypeListLoading = () => (
  <CardGrid testID="store-type-list-loading">
    {[1, 2, 3, 4, 5].map((place) => (
      <SkeletonStoreTypeCard key={place} />
    ))}
  </CardGrid>
);

function StoreTypeListContent({storeTypes, selectedStoreTypeKey, onStoreTypeSelect, ...ownWords}: StoreTypeListProps) {
  // The text field shows while nothing is chosen or "other" is. With "restaurant" selected it goes
  // away, as the owner's own words are then not needed.
  const isOneChosen = Boolean(selectedStoreTypeKey) && selectedStoreTypeKey !== StoreTypeKey.other;

  return (
    <View style={styles.column}>
      <CardGrid role="radiogroup" testID="store-type-list-content">
        {storeTypes.map(({typeKey, description, subtitle, image}) => (
          <StoreTypeCard
            key={typeKey}
            title={description}
            description={subtitle}
            icon={image}
            selected={typeKey === selectedStoreTypeKey}
            testID={`store-type-card-${typeKey}`}
            onPress={() => onStoreTypeSelect(typeKey)}
          />
        ))}
      </CardGrid>
      {!isOneChosen && <OwnWords {...ownWords} />}
    </View>
  );
}

function StoreTypeListEmpty({hasFailed, onRetry, ...ownWords}: StoreTypeListProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.storeTypeSelection.emptyState'});

  // The field stands below both messages, so the owner can go on in their own words even when the
  // search has failed.
  return (
    <View style={styles.column}>
      {hasFailed ? (
        <GenericError onPress={onRetry} withPadding={false} />
      ) : (
        <EmptyState
          imageSource="core.search"
          title={t('noResults')}
          subtitle={t('enterCategoryPrompt')}
          withPadding={false}
          testID="store-type-list-empty"
        />
      )}
      <OwnWords {...ownWords} label={t('categoryInputLabel')} />
    </View>
  );
}

/** Two cards a row. */
function CardGrid({children, ...viewProps}: Pick<ViewProps, 'role' | 'testID'> & {children: ReactNode[]}) {
  const {spacing} = useTheme().theme;
  // Each even index starts a row and each odd one adds nothing: five children give the slices 0 to
  // 1, 2 to 3, and 4 alone.
  const rows = children.flatMap((_, index) => (index % 2 ? [] : [children.slice(index, index + 2)]));

  // A lone last card gets an empty place beside it, which takes the other half of the row. Without
  // it, the card's own flex would stretch it over the full width.
  return (
    <View {...viewProps} style={{gap: spacing.m}}>
      {rows.map(([first, second], index) => (
        <View key={index} style={[styles.row, {gap: spacing.m}]}>
          {first}
          {second ?? <View style={styles.place} testID="store-type-placeholder" />}
        </View>
      ))}
    </View>
  );
}

type OwnWordsProps = Pick<StoreTypeListProps, 'customStoreType' | 'handleOtherStoreTypeChange' | 'validationMessage'>;

function OwnWords({
  customStoreType,
  handleOtherStoreTypeChange,
  validationMessage,
  label,
}: OwnWordsProps & {label?: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.createStore'});
  // Without a label the placeholder has to say what the field is for, and it then serves as the
  // accessibility label too.
  const placeholder = label ? undefined : t('otherOption');

  return (
    <InputV2
      label={label}
      placeholder={placeholder}
      accessibilityLabel={label ?? placeholder}
      clearTextOnFocus={false}
      value={customStoreType}
      error={validationMessage}
      testID={label ? 'empty-store-type-input' : 'other-store-type-input'}
      onChangeText={handleOtherStoreTypeChange}
    />
  );
}

const styles = StyleSheet.create({
  column: {gap: resPx(16)},
  row: {flexDirection: 'row'},
  place: {flex: 1},
});
