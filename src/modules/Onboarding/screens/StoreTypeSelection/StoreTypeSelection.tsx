/*
 * Lays out the store type step: a search field, a spoken count of matches, the list of cards and a
 * Continue button in the footer. It keeps no state of its own. The hook holds the search, the
 * choice and the validation, and the screen passes on to the list whatever it doesn't use itself.
 */
import {PrimaryButton, resPx} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {SearchInput} from '@/modules/core/design/SearchInput';
import {SpokenMatches} from '@/modules/core/design/states/SpokenMatches';
import {Layout} from '@/modules/Onboarding/components/Layout';
import {StoreTypeList} from './StoreTypeList';
import {useStoreTypeSelection} from './useStoreTypeSelection';

/** Asks what kind of store it is. */
export function StoreTypeSelection() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding'});
  // Whatever isn't named here lands in `list` and so reaches StoreTypeList as props.
  const {
    searchQuery,
    trackSearch,
    refetch,
    handleSearchQueryChange,
    handleStoreTypeSelection,
    handleOnContinue,
    isContinueDisabled,
    ...list
  } = useStoreTypeSelection();

  // Clearing the field runs the same handler as typing, so it also drops the choice and the
  // owner's own words. The count stays undefined during a search, so the number of earlier matches
  // isn't passed on with the new text.
  return (
    <Layout
      currentStep={5}
      title={t('storeTypeSelection.title')}
      Footer={
        <PrimaryButton
          text={t('createStore.continue')}
          disabled={isContinueDisabled}
          testID="continue-button"
          onPress={handleOnContinue}
        />
      }
    >
      <View style={styles.content}>
        <SearchInput
          value={searchQuery}
          placeholder={t('storeTypeSelection.searchPlaceholder')}
          onFocus={trackSearch}
          onChangeText={handleSearchQueryChange}
          onClear={() => handleSearchQueryChange('')}
        />
        <SpokenMatches search={searchQuery} count={list.isLoading ? undefined : list.storeTypes.length} />
        <StoreTypeList {...list} onRetry={refetch} onStoreTypeSelect={handleStoreTypeSelection} />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({content: {gap: resPx(16), marginTop: resPx(16)}});
