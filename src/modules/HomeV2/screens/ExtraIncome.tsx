/*
 * Shows the balance of the store's bag, or `Unavailable` when the route carries a `webviewPath`.
 * The choice falls before `BagBalance` is mounted, so its hooks don't run for such a route.
 * `BagBalance` passes loading, error and retry on to `FetchStatusLayout` and draws the card as its
 * content.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useGetBagBalance} from '@/legacy-microfrontends/Wallet/hooks/useGetBagBalance';
import {FetchStatusLayout} from '@/modules/core/design/states/FetchStatusLayout';
import {MissingRight} from '@/modules/core/design/states/MissingRight';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {isRightMissing} from '@/modules/core/http/readStatus';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {Unavailable} from './Unavailable';

/** What the store has put into its bag. What is sold from it has pages of its own, which this app doesn't have. */
export const ExtraIncome = ({route}: ScreenProps<'ExtraIncome'>) =>
  route.params?.params?.webviewPath ? <Unavailable /> : <BagBalance />;

function BagBalance() {
  const {t} = useTranslation('translation', {keyPrefix: 'home.extraIncome'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const {data, error, loading, query} = useGetBagBalance();

  // A missing right gets a component of its own; for other errors `ErrorComponent` is undefined.
  // The card's elements are created on every render of `BagBalance`, also while loading or after
  // an error, so `data` may be undefined there and the amount falls back to 0.
  return (
    <FetchStatusLayout
      isLoading={loading}
      isError={Boolean(error)}
      ErrorComponent={isRightMissing(error) ? <MissingRight /> : undefined}
      refetch={() => void query()}
      containerStyle={style.page}
    >
      <View style={style.card}>
        <Typography variant="s">{t('balance')}</Typography>
        <Typography variant="xl" fontWeight="800">
          {formatCurrency(data?.balance ?? 0)}
        </Typography>
      </View>
    </FetchStatusLayout>
  );
}

const createStyles = ({colors, spacing, corners}: TallimoTheme) =>
  StyleSheet.create({
    page: {padding: spacing.m},
    card: {
      gap: spacing.xs,
      padding: spacing.m,
      borderRadius: corners.m,
      backgroundColor: colors.neutrals.white,
    },
  });
