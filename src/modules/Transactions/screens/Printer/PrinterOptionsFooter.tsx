/*
 * Offers connecting, test printing and disconnecting in one row, and enables each only when the
 * selection and connection allow it. A tooltip points at the connect button once a printer is
 * selected but not connected.
 */
import {Tooltip, useTheme} from 'native-ui-kit';
import {useEffect, useState, type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';

interface PrinterOptionsFooterProps {
  connectLoading: boolean;
  printingLoading: boolean;
  hasPrinterSelected: boolean;
  isPrinterConnected: boolean;
  onPressConnect: () => void;
  onPressPrintTest: () => void;
  onPressDisconnect: () => void;
}

export function PrinterOptionsFooter({
  connectLoading,
  printingLoading,
  hasPrinterSelected,
  isPrinterConnected,
  onPressConnect,
  onPressPrintTest,
  onPressDisconnect,
}: PrinterOptionsFooterProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'print'});
  const {neutrals, secondary, semantic} = useTheme().theme.colors;
  // Excludes canPrint: without a printer both are false and the whole row is disabled, and with
  // one exactly one of them is true.
  const canConnect = hasPrinterSelected && !isPrinterConnected;
  const canPrint = hasPrinterSelected && isPrinterConnected;

  return (
    <View style={styles.row}>
      <ConnectTooltip key={`${hasPrinterSelected} ${isPrinterConnected}`} opens={canConnect}>
        {(closeTooltip) => (
          <RoundedButton
            icon="checkCircle"
            iconColor={neutrals.white}
            // The spinner is dark.
            bgColor={connectLoading ? neutrals.white : secondary.secondary_500}
            label={t('connect')}
            isLoading={connectLoading}
            disabled={!canConnect}
            onPress={() => {
              // Closed on a press during loading too, while the connection itself is not started a
              // second time.
              closeTooltip();
              if (!connectLoading) onPressConnect();
            }}
          />
        )}
      </ConnectTooltip>
      <RoundedButton
        icon="printer"
        iconColor={secondary.secondary_500}
        borderColor={secondary.secondary_500}
        label={t('printTest')}
        isLoading={printingLoading}
        disabled={!canPrint}
        onPress={printingLoading ? undefined : onPressPrintTest}
      />
      <RoundedButton
        icon="closeCircle"
        iconColor={semantic.danger.danger_500}
        borderColor={semantic.danger.danger_500}
        bgColor={semantic.danger.danger_100}
        label={t('disconnect')}
        disabled={!canPrint}
        onPress={onPressDisconnect}
      />
    </View>
  );
}

/** Until the page or sheet that is moving has come to rest, the tooltip would point beside the button. */
const REST_MS = 400;

interface ConnectTooltipProps {
  /**
   * Constant for the life of one tooltip, because the footer's key changes with the flags it is
   * derived from.
   */
  opens: boolean;
  children: (closeTooltip: () => void) => ReactNode;
}

/**
 * Passes its close function to the child, so pressing the button can also dismiss the tooltip. The
 * key set by the footer mounts a new one whenever selection or connection changes: going from
 * "true false" to "true true" on connecting drops an open tooltip, as the new one starts closed.
 */
function ConnectTooltip({opens, children}: ConnectTooltipProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'print'});
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  useEffect(() => {
    if (!opens) return;
    const timer = setTimeout(() => setIsOpen(true), REST_MS);
    // Stops a pending timer when the footer goes away or its state changes within the wait, so a
    // tooltip that no longer applies doesn't open.
    return () => clearTimeout(timer);
  }, [opens]);

  return (
    <Tooltip label={t('tooltipConnect')} isVisible={isOpen} onClose={close}>
      {children(close)}
    </Tooltip>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', justifyContent: 'space-between'}});
