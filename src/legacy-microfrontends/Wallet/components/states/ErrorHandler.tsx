/*
 * Fills a screen with a centred picture and one sentence about what went wrong. The error type
 * alone selects the picture, while screen and type together select the sentence. The caller's
 * message is used just when the table has no sentence for that pair. An unknown type gives no
 * picture source and leaves the message as the text.
 */
import {StyleSheet, View} from 'react-native';
import {ROUTES} from '../../routes';
import {isNameIn} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {spacing} from '../foundations/tokens';
import {Picture} from '../Picture';
import {findCase} from './findCase';

/**
 * The constant and the type below share a name, so one import serves both as a value and as a
 * type.
 */
export const TypesOfErrors = {TIME_OUT: 'TIME_OUT', NOT_FOUND: 'NOT_FOUND'} as const;
export type TypesOfErrors = keyof typeof TypesOfErrors;

const pictures = {
  TIME_OUT: require('../../assets/illustrations/timeOut.png'),
  NOT_FOUND: require('../../assets/illustrations/notFound.png'),
};

const TRANSACTION_TIME_OUT = 'No pudimos cargar la información de esta transacción. Inténtalo nuevamente.';

/**
 * The inner tables are partial: TRANSACTION_DETAIL has a text for TIME_OUT alone, so NOT_FOUND
 * there finds nothing and the caller's message is shown.
 */
const texts: Record<string, Partial<Record<TypesOfErrors, string>>> = {
  [ROUTES.WALLET_HOME]: {
    TIME_OUT: 'Hubo un error al hacer la carga de información de tu Dinero. Intenta nuevamente.',
    NOT_FOUND: '¡Genial, tus consignaciones están al día! Consulta el historial para ver la información a detalle.',
  },
  [ROUTES.CONSIGMENT_HISTORY]: {
    TIME_OUT: 'No pudimos cargar la información de tu historial. Inténtalo nuevamente.',
    NOT_FOUND: 'No se encontraron consignaciones a tu cuenta para esta fecha.',
  },
  [ROUTES.DISBURSEMENT_DETAIL]: {TIME_OUT: TRANSACTION_TIME_OUT},
  [ROUTES.TRANSACTION_DETAIL]: {TIME_OUT: TRANSACTION_TIME_OUT},
  [ROUTES.INFORMATION_MPOS]: {
    TIME_OUT: 'No pudimos cargar la información de tu datáfono. Inténtalo nuevamente.',
  },
  [ROUTES.DISBURSEMENT_ON_DEMAND_DETAIL]: {TIME_OUT: TRANSACTION_TIME_OUT},
};

interface ErrorHandlerProps {
  /**
   * Checked again at run time before the picture lookup, since data from the back end need not
   * keep to the type.
   */
  errorType: TypesOfErrors;
  sourceScreen?: string;
  /** For screens without a text of their own. */
  message?: string;
}

/**
 * The table wins over the message here, the reverse of EmptyStateView, where a given message wins.
 * A message passed for WALLET_HOME with TIME_OUT is therefore not seen.
 */
export function ErrorHandler({errorType, sourceScreen, message}: ErrorHandlerProps) {
  return (
    <View style={styles.page} testID="wallet-error-handler">
      <Picture
        source={isNameIn(pictures, errorType) ? pictures[errorType] : undefined}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.text}>
        <Text align="center" rawSize={{fontSize: 16, lineHeight: 24}}>
          {findCase(texts, sourceScreen, errorType) ?? message}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
  picture: {width: 120, height: 120, marginBottom: spacing.xs},
  text: {width: '90%'},
});
