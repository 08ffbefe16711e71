import {useFocusEffect, useIsFocused} from '@react-navigation/native';
import {FontTypes, resPx, SpokenText, Tooltip, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useCallback, useEffect, useState, type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {COUNTRIES} from '@/modules/core/tables/countries';

interface PosTooltipProps {
  hasPOSTrx: boolean;
  children: ReactNode;
}

/** Tells a few times that there are reports of the sales on the card terminal. */
export function PosTooltip({hasPOSTrx, children}: PosTooltipProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.downloadPOSReportTooltips'});
  const {style} = useThemedStyleAdapter(createStyles);
  const isFocused = useIsFocused();
  const {isConnected} = useInternetConnection();
  const {country} = useGlobalContext();
  const [isOpen, setIsOpen] = useState(false);
  const hasReports = isConnected && hasPOSTrx && country.id === COUNTRIES.COLOMBIA;

  useEffect(() => {
    if (!hasReports) return;
    let isCurrent = true;
    takeShowing().then(
      (isLeft) => isCurrent && setIsOpen(isLeft),
      () => {},
    );
    return () => {
      isCurrent = false;
      setIsOpen(false);
    };
  }, [hasReports]);

  // A link of the card was followed.
  useFocusEffect(useCallback(() => () => setIsOpen(false), []));

  return (
    <Tooltip
      // The tab stays mounted behind the others, and a bubble lies above them all.
      isVisible={isOpen && isFocused}
      onClose={() => setIsOpen(false)}
      placement="bottom"
      isModal={false}
      content={<SpokenText textStyle={style.label}>{t('tooltip')}</SpokenText>}
      contentStyle={style.bubble}
      arrowStyle={style.arrow}
    >
      {children}
    </Tooltip>
  );
}

const MOST_SHOWINGS = 4;

/** Whether the device may show the tooltip once more, which it then counts. It waits for the walkthrough of the tab. */
async function takeShowing() {
  const [showings, isWalkthroughOver] = await Promise.all([
    jsonStorage.getItem<{movementsRendersCount: number}>(STORAGE_KEYS.posTooltipShowings),
    jsonStorage.getItem<boolean>(STORAGE_KEYS.walkthroughShown),
  ]);
  const count = showings?.movementsRendersCount ?? 0;
  if (!isWalkthroughOver || count >= MOST_SHOWINGS) return false;

  await jsonStorage.setItem(STORAGE_KEYS.posTooltipShowings, {movementsRendersCount: count + 1});
  return true;
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    label: {fontFamily: FontTypes.Bold, color: colors.neutrals.white},
    bubble: {backgroundColor: colors.semantic.info.info_500},
    arrow: {left: spacing.m + resPx(24)},
  });
