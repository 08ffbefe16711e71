import {resPx} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {OtherStoreTypeId} from '@/data/storeTypes/storeTypeKeys';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {TouchableInput} from '@/modules/core/design/TouchableInput';
import {useController} from '@/modules/core/forms/useController';
import {StoreTypesDrawer} from '@/modules/Stores/components/StoreTypes/StoreTypesDrawer';
import type {StoreFormState} from './useStoreForm';

/** What the store sells. */
export function StoreTypeInput({control}: Pick<StoreFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores.fields'});
  const {isConnected} = useInternetConnection();
  const {field, fieldState} = useController({control, name: 'storeType'});
  // A new store has none yet.
  const chosen: Partial<typeof field.value> = field.value ?? {};
  const [isChoosing, setIsChoosing] = useState(false);

  return (
    <>
      <TouchableInput
        isRequired
        label={t('storeType')}
        value={chosen.id === OtherStoreTypeId ? t('storeTypeOther') : chosen.name}
        icon={<AppIcon name="chevronDown" size={resPx(15)} />}
        error={fieldState.error?.message}
        disabled={!isConnected}
        testID="storeType-input-button"
        onPress={() => setIsChoosing(true)}
      />
      <StoreTypesDrawer
        isOpenModal={isChoosing && isConnected}
        setOpenModal={setIsChoosing}
        value={chosen.name}
        valueId={chosen.id}
        onChange={field.onChange}
      />
    </>
  );
}
