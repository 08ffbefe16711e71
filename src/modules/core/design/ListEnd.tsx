/*
 * Shows a spinner, a retry link or nothing, depending on the state of the paging that the caller
 * passes in.
 */
import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {LoadingSpinner} from './states/LoadingSpinner';

interface ListEndProps {
  pages: {isLoadingMore: boolean; hasMoreFailed: boolean; tryMoreAgain: () => void};
}

/** Says at the end of a list how the loading of its next page goes. */
export function ListEnd({pages: {isLoadingMore, hasMoreFailed, tryMoreAgain}}: ListEndProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});
  const {spacing} = useTheme().theme;
  // Shared by the spinner and the link, so both get the same padding.
  const containerStyle = {flex: 0, alignItems: 'center', padding: spacing.m} as const;

  // Loading is checked first, so a retry shows the spinner even if hasMoreFailed is still true.
  if (isLoadingMore) return <LoadingSpinner containerStyle={containerStyle} />;
  if (!hasMoreFailed) return null;
  return (
    <View style={containerStyle}>
      <PrimaryButton type="LINK" withLinkIcon={false} text={t('ctaLabel')} onPress={tryMoreAgain} />
    </View>
  );
}
