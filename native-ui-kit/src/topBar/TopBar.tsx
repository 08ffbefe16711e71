/*
 * Lays out a bar whose middle holds a title block, a search field or both, with icons or text
 * links around them. One piece of state, whether the search is open, decides what reaches
 * TopBarTemplate: while it is open, the title block and the three single icons are left out, and
 * the search block and the listed items stay. SearchInput reports back through two handlers that
 * change this state and then pass the event on to the caller.
 */
import {useState, type ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Icon} from '../icons/Icon';
import {TouchArea} from '../layout/TouchArea';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {IconItem, type TopBarIcon} from './IconItem';
import {SearchInput, type TopBarSearch} from './SearchInput';
import {TopBarTemplate} from './TopBarTemplate';

interface TopBarLink {
  /**
   * Has to stay undefined: a truthy `icon` is what tells an icon from a link when the list is
   * drawn, and it lets TypeScript narrow the union there.
   */
  icon?: undefined;
  text?: string;
  onPress?: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface TopBarProps {
  leftIcon?: TopBarIcon;
  rightIcon?: TopBarIcon;
  innerRightIcon?: TopBarIcon;
  /** A text, or an element that is drawn as it is. */
  title?: ReactNode;
  subtitle?: string;
  /** Makes a text title pressable and gives it a chevron. */
  onPressTitle?: () => void;
  /**
   * Replaces the default title style instead of adding to it, so size, line height and shrinking
   * have to come along if they are wanted.
   */
  titleTextStyle?: StyleProp<TextStyle>;
  center?: boolean;
  search?: TopBarSearch;
  /**
   * The `id` becomes the React key and isn't passed on to the item, so it must be unique within
   * the list.
   */
  rightIconList?: ((TopBarIcon | TopBarLink) & {id: string | number})[];
  containerStyle?: StyleProp<ViewStyle>;
}

const transparent = {backgroundColor: 'transparent'};

export function TopBar({
  leftIcon,
  rightIcon,
  innerRightIcon,
  title,
  subtitle,
  onPressTitle,
  titleTextStyle,
  center = false,
  search,
  rightIconList = [],
  containerStyle,
}: TopBarProps) {
  const {style} = useThemedStyleAdapter(createStyles, {center});
  const [isSearchOpen, setIsSearchOpen] = useState(false);

  // SearchInput gets this in place of the caller's `onSearch`, which the spread of `search` would
  // otherwise hand it. The handler must come after that spread, or the bar would never learn that
  // the search was opened.
  const openSearch = () => {
    setIsSearchOpen(true);
    search?.onSearch?.();
  };
  const closeSearch = () => {
    setIsSearchOpen(false);
    search?.onCancelSearch?.();
  };

  // Anything but a string is returned untouched, so `onPressTitle` and `titleTextStyle` have no
  // effect on an element. A string is a heading for screen readers while it can't be pressed, and
  // a button once it can.
  const renderTitle = () => {
    if (typeof title !== 'string') return title;
    return (
      <TouchableOpacity
        accessibilityRole={onPressTitle && 'button'}
        disabled={!onPressTitle}
        hitSlop={NEARBY_PRESS}
        onPress={onPressTitle}
        style={style.titleRow}
      >
        {onPressTitle && <TouchArea />}
        <Typography
          role={onPressTitle ? undefined : 'heading'}
          numberOfLines={1}
          fontFamily={FontTypes.Bold}
          fontWeight="800"
          textStyle={titleTextStyle ?? style.title}
        >
          {title}
        </Typography>
        {onPressTitle && <Icon name="ChevronDownIcon" fill={style.chevron.color} style={style.chevronBox} />}
      </TouchableOpacity>
    );
  };

  // A closed search shares the row with the title: both blocks have flex 1, so they split the free
  // width evenly, and the search gets all of it once the title block goes. The right icon is
  // transparent unless it brings a `wrapperStyle`; the inner right one is transparent whatever it
  // brings.
  return (
    <TopBarTemplate
      IconLeft={!isSearchOpen && leftIcon && <IconItem {...leftIcon} />}
      IconRight={
        !isSearchOpen && rightIcon && <IconItem {...rightIcon} wrapperStyle={rightIcon.wrapperStyle ?? transparent} />
      }
      IconInnerRight={!isSearchOpen && innerRightIcon && <IconItem {...innerRightIcon} wrapperStyle={transparent} />}
      containerStyle={containerStyle}
    >
      {!isSearchOpen && (
        <View style={style.titleBlock}>
          {renderTitle()}
          {subtitle && (
            <Typography fontFamily={FontTypes.Regular} numberOfLines={1} textStyle={style.subtitle}>
              {subtitle}
            </Typography>
          )}
        </View>
      )}
      {search && (
        <View style={style.searchBlock}>
          <SearchInput {...search} onSearch={openSearch} onCancelSearch={closeSearch} />
        </View>
      )}
      {rightIconList.map(({id, ...item}) =>
        item.icon ? (
          <IconItem key={id} {...item} />
        ) : (
          <TouchableOpacity
            key={id}
            accessibilityRole="button"
            hitSlop={NEARBY_PRESS}
            onPress={item.onPress}
            style={[style.link, item.wrapperStyle]}
          >
            <TouchArea />
            <Typography
              variant="s"
              fontFamily={FontTypes.Roboto700}
              numberOfLines={1}
              textStyle={[style.linkText, item.textStyle]}
            >
              {item.text}
            </Typography>
          </TouchableOpacity>
        ),
      )}
    </TopBarTemplate>
  );
}

function createStyles({colors, center}: TallimoTheme & {center: boolean}) {
  return StyleSheet.create({
    titleBlock: {flex: 1, height: '100%', justifyContent: 'center', alignItems: center ? 'center' : 'flex-start'},
    // Above the subtitle, which would cover the thumb's area around it.
    titleRow: {zIndex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%'},
    title: {
      flexShrink: 1,
      width: center ? '100%' : 'auto',
      fontSize: resPx(16),
      lineHeight: resPx(20),
      textAlign: 'left',
    },
    chevron: {color: colors.secondary.secondary_500},
    chevronBox: {marginHorizontal: resPx(8)},
    subtitle: {fontSize: resPx(12), lineHeight: resPx(14), color: colors.neutrals.gray_900},
    searchBlock: {flex: 1, height: '100%', justifyContent: 'center'},
    link: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: resPx(18)},
    linkText: {textDecorationLine: 'underline'},
  });
}
