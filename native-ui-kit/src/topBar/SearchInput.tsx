/*
 * Swaps a search button for a text field by one animated value, 0 for the button and 1 for the
 * field, which sets the opacity and scale of both layers. `toggle` serves both directions and
 * flips `isExpanded` only when the animation has finished. So the button stays mounted while it
 * shrinks, and the field is mounted once its layer has grown.
 */
import {useEffect, useRef, useState} from 'react';
import {Animated, StyleSheet, View, type TextInput} from 'react-native';
import {IconButton} from '../buttons/IconButton';
import {Input, type InputProps} from '../fields/Input';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';

const DURATION_MS = 200;
/** A field that gets the focus while it is being drawn doesn't open the keyboard on every phone. */
const REFOCUS_DELAY_MS = 1;

export interface TopBarSearch extends InputProps {
  /**
   * Called when the button is pressed, before the field shows, and not when a query is sent.
   */
  onSearch?: () => void;
  onCancelSearch?: () => void;
}

/** A search button that grows into a field. */
export function SearchInput({onSearch, onCancelSearch, ...inputProps}: TopBarSearch) {
  const {style} = useThemedStyleAdapter(createStyles);
  const [isExpanded, setIsExpanded] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));

  // Stopping reports `finished` as false, so the callback sets no state after unmounting.
  useEffect(() => () => progress.stopAnimation(), [progress]);

  const toggle = () => {
    if (isExpanded) onCancelSearch?.();
    else onSearch?.();

    // `isExpanded` still holds the state before the press, so it gives both the target and the
    // value to flip to.
    Animated.timing(progress, {toValue: isExpanded ? 0 : 1, duration: DURATION_MS, useNativeDriver: false}).start(
      ({finished}) => finished && setIsExpanded(!isExpanded),
    );
  };

  // The mirror of `progress`: at 0.25 the button stands at 0.75.
  const shrinking = progress.interpolate({inputRange: [0, 1], outputRange: [1, 0]});
  return (
    <View style={style.box}>
      <Animated.View style={[style.collapsed, {opacity: shrinking, transform: [{scale: shrinking}]}]}>
        {!isExpanded && (
          <IconButton
            icon="SearchIcon"
            width={resPx(40)}
            iconWidth={resPx(25)}
            iconHeight={resPx(18)}
            iconColor={style.icon.color}
            backgroundColor="transparent"
            onPress={toggle}
            accessibilityLabel={getSpokenLabel('search')}
            testID="SearchIcon"
          />
        )}
      </Animated.View>
      <Animated.View
        pointerEvents={isExpanded ? 'auto' : 'none'}
        style={[style.expanded, {opacity: progress, transform: [{scale: progress}]}]}
      >
        {isExpanded && <FocusedField {...inputProps} onClose={toggle} />}
      </Animated.View>
    </View>
  );
}

function FocusedField({onClose, ...inputProps}: InputProps & {onClose: () => void}) {
  const {style} = useThemedStyleAdapter(createStyles);
  const fieldRef = useRef<TextInput>(null);

  // The field is mounted anew at each opening, so this runs once per opening.
  useEffect(() => {
    const refocus = setTimeout(() => {
      // The blur makes the focus a fresh one even if the field already holds it.
      fieldRef.current?.blur();
      fieldRef.current?.focus();
    }, REFOCUS_DELAY_MS);
    return () => clearTimeout(refocus);
  }, []);

  // What stands before the spread is a default that the caller's props replace; own `icons`
  // therefore also take away the close icon. `setInputRef` comes after it, because the refocus
  // needs this ref.
  return (
    <Input
      variant="search"
      accessibilityLabel={getSpokenLabel('search')}
      disabledBorder
      disableBackButton
      clearValue={onClose}
      iconFill={style.searchIcon.color}
      inputStyle={style.text}
      containerStyle={style.field}
      styleInputWrapperSearchButton={style.fieldRow}
      icons={[
        {
          name: 'CloseIcon',
          onPressAction: onClose,
          testId: 'CloseIcon',
          accessibilityLabel: getSpokenLabel('close'),
          width: 20,
          height: 20,
          iconFill: style.closeIcon.color,
        },
      ]}
      {...inputProps}
      setInputRef={fieldRef}
    />
  );
}

function createStyles({colors, spacing, typographies}: TallimoTheme) {
  // The field's layer lies over the button's and adds no height, so the minimum height of
  // `collapsed` keeps the box open while the button is unmounted. Lying on top, the field's layer
  // must let touches through until it is expanded.
  return StyleSheet.create({
    box: {width: '100%'},
    collapsed: {alignItems: 'flex-end', justifyContent: 'center', minHeight: resPx(40)},
    expanded: {...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center'},
    icon: {color: colors.secondary.secondary_500},
    searchIcon: {color: colors.secondary.secondary_700},
    closeIcon: {color: colors.neutrals.gray_700},
    text: {...typographies.s, height: typographies.s.lineHeight, paddingVertical: 0, color: colors.neutrals.black},
    field: {width: '100%'},
    fieldRow: {borderRadius: spacing.xs, padding: resPx(10), paddingHorizontal: spacing.m},
  });
}
