import {PrimaryButton, Typography, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {useIsKeyboardShown} from '@/modules/core/design/keyboard/useIsKeyboardShown';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {PageWithActions} from '@/modules/DigitalMenu/components/PageWithActions';
import {useMenuAction} from '@/modules/DigitalMenu/hooks/useMenuAction';
import {useStoreInfo} from '@/modules/DigitalMenu/hooks/useStoreInfo';
import {getDomainWithoutPrefix, getStoreMenuUrl} from '@/modules/DigitalMenu/utils/menuAddress';
import {InputUrl} from './InputUrl';
import {useShareUrl} from './useShareUrl';
import {useStoreUrlForm} from './useStoreUrlForm';

/** Chooses and shares the address of the store's menu. */
export function MenuLink({route}: ScreenProps<'MenuLink'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'digitalMenu'});
  const {spacing} = useTheme().theme;
  const isKeyboardShown = useIsKeyboardShown();
  const {storeId} = route.params;
  const {urlName: storeUrlName = route.params.storeUrlName ?? ''} = useStoreInfo();
  const {urlSlug, error, canSave, isSaving, save, changeSlug} = useStoreUrlForm({storeId, savedSlug: storeUrlName});
  const {handleShare} = useShareUrl(getStoreMenuUrl(urlSlug));
  const {run} = useMenuAction();
  useLeaveGuard({hasUnsavedChanges: urlSlug !== storeUrlName, isSaving});

  const share = async () => {
    // The address leads nowhere, or to another store, until this one has it.
    if (canSave && !(await save())) return;
    await handleShare();
  };

  const renderActions = () => (
    <>
      <PrimaryButton text={t('saved')} state={isSaving ? 'LOADING' : 'DEFAULT'} disabled={!canSave} onPress={save} />
      <PrimaryButton
        text={t('share')}
        colorScheme="SECONDARY"
        icon="LinkIcon"
        disabled={!urlSlug || Boolean(error)}
        onPress={() => run(share)}
      />
    </>
  );

  return (
    <PageWithActions renderActions={!isKeyboardShown && renderActions()}>
      <View style={{gap: spacing.l, padding: spacing.m}}>
        <Typography variant="s">{t(storeUrlName ? 'storeUrl.title' : 'storeUrl.firstTitle')}</Typography>
        <InputUrl
          required
          label={t('storeUrl.inputLabel')}
          baseUrl={getDomainWithoutPrefix()}
          value={urlSlug}
          error={error}
          onChangeText={changeSlug}
        />
      </View>
    </PageWithActions>
  );
}
