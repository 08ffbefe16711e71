/*
 * Fills an empty statistics screen with an image, two texts and a button. By default the texts and
 * the button's target depend on whether the store is a restaurant. Callers can replace them one by
 * one, or leave the button out.
 */
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import type {ImageKey} from '@/modules/core/design/images/AppImage';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';

interface StatsEmptyProps {
  title?: string;
  subtitle?: string;
  ctaTitle?: string;
  /** In place of the way to where the store records its sales. */
  ctaAction?: () => void;
  withCta?: boolean;
  imageSource?: ImageKey;
  withPadding?: boolean;
  testID?: string;
}

/** Nothing was recorded in the chosen days. */
export function StatsEmpty({
  title,
  subtitle,
  ctaTitle,
  ctaAction,
  withCta = true,
  imageSource = 'core.dollarYellow',
  withPadding = false,
  testID = 'stats-empty',
}: StatsEmptyProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics.statsDashboard'});
  const navigation = useNavigation();
  const {isRestaurant} = useIsStoreTypeRestaurant();

  // With pop, a Tables or Balance screen that is already in the stack is gone back to, where
  // otherwise a second one would be laid over it.
  const openSales = () =>
    isRestaurant
      ? navigation.navigate('Tables', undefined, {pop: true})
      : navigation.navigate('Balance', undefined, {pop: true});
  // Title and action fall back separately, so a ctaTitle without a ctaAction still leads to the
  // sales. An empty ctaTitle counts as missing.
  const cta = {
    title: ctaTitle || t(isRestaurant ? 'goToTables' : 'goToMovements'),
    onPress: ctaAction ?? openSales,
  };

  return (
    <EmptyState
      imageSource={imageSource}
      title={title || t(isRestaurant ? 'restaurantEmptyTitle' : 'emptyTitle')}
      subtitle={subtitle || t(isRestaurant ? 'restaurantEmptySubtitle' : 'emptySubtitle')}
      cta={withCta ? cta : undefined}
      withPadding={withPadding}
      testID={testID}
    />
  );
}
