/*
 * Draws a picture, a title and a message for an error, with styles taken from the current theme.
 * The consignment history takes its texts from the table of empty states, and other screens show
 * the ones they pass in. The picture depends on the error type alone, whatever the screen.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {ROUTES} from '../../routes';
import {isNameIn} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {Picture} from '../Picture';
import {EmptyStateCases} from './emptyStateCases';

/**
 * Both names are also types of the empty state table, which lets errorType be used there as it is.
 */
export const TypesOfErrorsView = {ERROR: 'ERROR', NOT_FOUND: 'NOT_FOUND'} as const;
export type TypesOfErrorsView = keyof typeof TypesOfErrorsView;

const pictures = {
  ERROR: require('../../assets/illustrations/errorTimeOut.png'),
  NOT_FOUND: require('../../assets/illustrations/handNotFound.png'),
};

interface ErrorHandlerViewProps {
  errorType: TypesOfErrorsView;
  sourceScreen?: string;
  /** Both texts are for screens without texts of their own. */
  title?: string;
  message?: string;
}

/**
 * Has the same testID as EmptyStateView, so a test that searches by it cannot tell the two apart.
 */
export function ErrorHandlerView({errorType, sourceScreen, title, message}: ErrorHandlerViewProps) {
  const {style} = useThemedStyleAdapter(ErrorHandlersNewStyles);
  const isHistory = sourceScreen === ROUTES.CONSIGMENT_HISTORY;
  // The table also knows WALLET_HOME, but its texts are kept out here: that screen with NOT_FOUND
  // shows the title and message it passes. For the history the table comes first, and the
  // properties fill in if the type is unknown.
  const texts = isHistory ? EmptyStateCases(sourceScreen, errorType) : undefined;

  return (
    <View style={style.page} testID="wallet-error-handler-view">
      <Picture
        source={isNameIn(pictures, errorType) ? pictures[errorType] : undefined}
        resizeMode="contain"
        style={style.picture}
      />
      <View style={style.text}>
        <Text bold style={style.title}>
          {texts?.title ?? title}
        </Text>
      </View>
      <View style={style.text}>
        <Text style={style.message}>{texts?.message ?? message}</Text>
      </View>
    </View>
  );
}

/**
 * Kept outside the component, so the adapter gets the same function on every render.
 */
function ErrorHandlersNewStyles({colors, spacing}: TallimoTheme) {
  const {gray_800, gray_900} = colors.neutrals;

  return StyleSheet.create({
    page: {flexGrow: 1, alignItems: 'center', justifyContent: 'flex-start'},
    picture: {width: 75, height: 75, marginBottom: spacing.xs},
    text: {width: '90%'},
    title: {fontSize: 16, lineHeight: 24, textAlign: 'center', color: gray_900},
    message: {fontSize: 14, lineHeight: 20, textAlign: 'center', color: gray_800},
  });
}
