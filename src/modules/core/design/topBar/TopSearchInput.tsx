import {useNavigation, type NavigationProp} from '@react-navigation/native';
import {FontTypes, InputV2, resPx, resText, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useOpeningGuard} from 'native-ui-kit/overlays/useOpeningGuard';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useEffect, useRef, useState} from 'react';
import {ActivityIndicator, Animated, Platform, Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '../icons/AppIcon';
import {useIconLabels} from '../useIconLabels';

interface TopSearchInputProps {
  isVisible: boolean;
  value?: string;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  onClose?: () => void;
}

/** The search field that covers the top bar. The screen below finds its text in the route's `topbarSearch`. */
export const TopSearchInput = ({isVisible, ...fieldProps}: TopSearchInputProps) =>
  isVisible ? <SearchField {...fieldProps} /> : null;

const TYPING_PAUSE = 500;
/** The way back stays hidden until the screen has had time to follow the text. */
const SPINNER_TIME = 1500;

/** Shared by the fields of all screens. */
let pendingSearch: ReturnType<typeof setTimeout> | undefined;

function SearchField({value, onChangeText, placeholder, onClose}: Omit<TopSearchInputProps, 'isVisible'>) {
  const navigation = useNavigation<NavigationProp<Record<string, {topbarSearch?: string}>>>();
  const labels = useIconLabels();
  const {style, colors} = useThemedStyleAdapter(topSearchInputStyles).style;
  const opacity = useFadeIn();
  const [isSearching, setIsSearching] = useState(false);
  const spinnerTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useOpeningGuard();

  // The screen may be left before its search is due.
  useEffect(() => () => clearTimeout(pendingSearch), []);

  const search = (text: string) => {
    setIsSearching(true);
    clearTimeout(spinnerTimer.current);
    spinnerTimer.current = setTimeout(() => setIsSearching(false), SPINNER_TIME);

    onChangeText?.(text);
    clearTimeout(pendingSearch);
    pendingSearch = setTimeout(() => navigation.setParams({topbarSearch: text}), TYPING_PAUSE);
  };
  const close = () => {
    onChangeText?.('');
    onClose?.();
  };

  return (
    <Animated.View
      style={[
        style.cover,
        {opacity, transform: [{translateY: opacity.interpolate({inputRange: [0, 1], outputRange: [20, 0]})}]},
      ]}
    >
      <InputV2
        autoFocus
        accessibilityLabel={labels.search}
        placeholder={placeholder}
        value={value}
        clearTextOnFocus={false}
        onChangeText={search}
        heightInput={resPx(48)}
        style={style.text}
      />
      <View pointerEvents="none" style={[style.mark, style.start]}>
        <AppIcon name="search" color={colors.mark} />
      </View>
      {isSearching ? (
        <ActivityIndicator color={colors.mark} style={[style.mark, style.end]} />
      ) : (
        <Pressable
          role="button"
          accessibilityLabel={labels.close}
          testID="closeIcon"
          style={[style.mark, style.end, style.close]}
          onPress={close}
        >
          <AppIcon name="closeCircle" color={colors.mark} />
        </Pressable>
      )}
    </Animated.View>
  );
}

function useFadeIn() {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fading = Animated.timing(opacity, {toValue: 1, duration: 500, useNativeDriver: Platform.OS !== 'web'});
    fading.start();
    return () => fading.stop();
  }, [opacity]);

  return opacity;
}

function topSearchInputStyles({colors, spacing}: TallimoTheme) {
  const iconTarget = touchTarget(resPx(24));

  return {
    colors: {mark: colors.neutrals.gray_700},
    style: StyleSheet.create({
      cover: {
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: -3,
        zIndex: 1,
        justifyContent: 'center',
        margin: spacing.xxs,
      },
      text: {
        width: '100%',
        height: resPx(48),
        paddingHorizontal: spacing.xxxl,
        fontFamily: FontTypes.Regular,
        fontSize: resText(16),
        color: colors.neutrals.gray_900,
      },
      mark: {position: 'absolute'},
      start: {left: resPx(17)},
      end: {right: resPx(17)},
      close: iconTarget,
    }),
  };
}
