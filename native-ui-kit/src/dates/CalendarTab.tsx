/*
 * Shows a horizontal strip of periods, such as years or months, with one chosen, and an icon
 * button beside it. usePeriods gets the periods from a reducer, keeps the chosen position and
 * reports the period there. Presses and drags both just change that position; the report follows
 * from an effect, so the two can't report differently. When selectedFromCalendar is set, its text
 * stands as a single tab in place of the list, while the position is kept.
 */
import {startOfYear} from 'date-fns/startOfYear';
import {useEffect, useEffectEvent, useReducer, useRef, useState} from 'react';
import {
  FlatList,
  StyleSheet,
  TouchableOpacity,
  View,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {resPx, resText} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {SMALLEST_TARGET} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {DATE_PICKER_INITIAL_STATE, DateRangePickerActionEnum, dateRangePickerReducer} from './dateRangePicker';
import {CalendarTabDateVariants, type DateIntervalItem, type PeriodKind} from './periods';

/**
 * Other FlatList props are spread after the strip's own, so a caller's onScrollBeginDrag or
 * onScrollEndDrag takes the place of the drag handling here.
 */
interface CalendarTabProps extends Omit<FlatListProps<DateIntervalItem>, 'data' | 'renderItem'> {
  /**
   * Called after mounting and whenever the periods or the position change, not on a press of the
   * tab already chosen.
   */
  onSelectDate: (period?: DateIntervalItem) => void;
  dateFormat?: PeriodKind;
  /** Named exactly "pt-br" it gives Portuguese labels. */
  locale?: {name?: string};
  onIconPress?: () => void;
  icon?: IconName;
  /**
   * Called on a press of any tab, the chosen one and the calendar range's included. It runs before
   * onSelectDate, which waits for the effect.
   */
  onTabPress?: () => void;
  /** Shown as the one tab, in place of the periods. */
  selectedFromCalendar?: string;
  /** Hides the periods before its year. */
  minStartDate?: Date;
  bgColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  containerTabStyle?: StyleProp<ViewStyle>;
  containerTabSelectedStyle?: StyleProp<ViewStyle>;
  rightContainerWidth?: number;
  testID?: string;
}

export function CalendarTab({
  onSelectDate,
  dateFormat = CalendarTabDateVariants.today,
  locale,
  onIconPress,
  icon = 'Date',
  onTabPress,
  selectedFromCalendar,
  minStartDate,
  bgColor,
  containerStyle,
  containerTabStyle,
  containerTabSelectedStyle,
  rightContainerWidth = 56,
  testID = 'calendar-test-id',
  ...listProps
}: CalendarTabProps) {
  const {style} = useThemedStyleAdapter(calendarTabStyle, {bgColor, rightContainerWidth});
  const {periods, currentIntervals, position, setPosition} = usePeriods({dateFormat, locale, onSelectDate});
  const listRef = useRef<FlatList<DateIntervalItem>>(null);
  // Clamped at both ends: from position 0 a step of -1 stays at 0, and as the state doesn't
  // change, nothing is reported.
  const trackDrag = useDragSteps((step) => setPosition(Math.min(Math.max(position + step, 0), periods.length - 1)));

  // Measured like its text, which stays large in a low window.
  const tabWidth = resText(dateFormat === CalendarTabDateVariants.lastWeek ? 100 : 76);
  // Rounded down to January 1, so a minStartDate of June 15, 2023 still shows the periods that
  // start earlier in 2023.
  const firstStart = minStartDate && startOfYear(minStartDate);
  // A tab's index here is used as a position in the full list. The two agree because the periods
  // run from newest to oldest, so the filter takes away from the end.
  const shownPeriods = periods.filter(({dateManagement}) => !firstStart || dateManagement.interval.start >= firstStart);

  // The position is set directly and not read back from the scroll. scrollToIndex can reach a tab
  // that isn't drawn yet because getItemLayout gives its offset.
  const pressTab = (index: number) => {
    setPosition(index);
    listRef.current?.scrollToIndex({index, animated: true});
    onTabPress?.();
  };

  // Serves the periods and the calendar range alike. For the range, a press calls onTabPress and
  // chooses no period.
  const renderTab = (label: string, isSelected: boolean, onPress?: () => void) => (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isSelected}
      activeOpacity={0.7}
      onPress={onPress}
      style={style.target}
      testID={`${testID}-date-label`}
    >
      <View
        style={[
          style.tab,
          selectedFromCalendar && style.rangeTab,
          containerTabStyle,
          isSelected && [style.selectedTab, containerTabSelectedStyle],
        ]}
      >
        <Typography
          variant="xs"
          numberOfLines={1}
          fontFamily={isSelected ? FontTypes.Roboto700 : FontTypes.Roboto}
          textStyle={style.label}
        >
          {label}
        </Typography>
      </View>
    </TouchableOpacity>
  );

  return (
    <View style={[style.strip, containerStyle]} testID={testID}>
      {selectedFromCalendar ? (
        <View role="tablist" style={style.chosenRange}>
          {renderTab(selectedFromCalendar, true, onTabPress)}
        </View>
      ) : (
        <FlatList
          // Another kind starts at its newest tab.
          key={currentIntervals}
          horizontal
          inverted
          bounces={false}
          disableIntervalMomentum
          showsHorizontalScrollIndicator={false}
          snapToInterval={tabWidth}
          getItemLayout={(_, index) => ({index, length: tabWidth, offset: tabWidth * index})}
          keyExtractor={({dateManagement}) => String(dateManagement.interval.start.getTime())}
          role="tablist"
          {...trackDrag}
          {...listProps}
          ref={listRef}
          data={shownPeriods}
          renderItem={({item, index}) => (
            <View style={{width: tabWidth}}>{renderTab(item.label, index === position, () => pressTab(index))}</View>
          )}
        />
      )}
      <View style={style.iconBox}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={getSpokenLabel('choosePeriod')}
          onPress={onIconPress}
          style={style.icon}
          testID={`${testID}-icon`}
        >
          <Icon name={icon} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

/** The periods, newest first, and the chosen one, which is reported whenever it changes. */
function usePeriods({
  dateFormat,
  locale,
  onSelectDate,
}: Required<Pick<CalendarTabProps, 'dateFormat' | 'onSelectDate'>> & Pick<CalendarTabProps, 'locale'>) {
  // Text, so that it compares by value: a new locale object with the same name builds nothing
  // anew. Without a locale, the year tabs give "year undefined".
  const kind = `${dateFormat} ${locale?.name}`;
  // A function, so that the date is read when the periods are built and not at an earlier draw.
  const changeIntervals = () => ({
    type: DateRangePickerActionEnum.CHANGE_INTERVALS,
    date: new Date(),
    interval: dateFormat,
    localized: locale,
  });
  // The initializer runs the reducer once before the first draw, so the periods are there when the
  // first report goes out.
  const [{dateIntervals: periods, currentIntervals}, dispatch] = useReducer(
    dateRangePickerReducer,
    DATE_PICKER_INITIAL_STATE,
    (state) => dateRangePickerReducer(state, changeIntervals()),
  );
  const [lastKind, setLastKind] = useState(kind);
  const [position, setPosition] = useState(0);

  // Setting state while drawing makes React draw again before it runs effects, so the new periods
  // and position 0 arrive together and give one report. Storing the new kind first is what ends
  // the repetition.
  if (kind !== lastKind) {
    setLastKind(kind);
    // A range of one's own keeps the tabs that were there; whatever follows it lists its periods anew.
    if (dateFormat !== CalendarTabDateVariants.none) {
      // The reducer's new list triggers the effect even if the position was already 0. That is why
      // going from years to an own range and back reports the current year again.
      dispatch(changeIntervals());
      setPosition(0);
    }
  }

  // Calls the latest onSelectDate without making it a dependency; screens pass a new function at
  // each draw, which would otherwise cause a report each time.
  const report = useEffectEvent(onSelectDate);
  useEffect(() => {
    report(periods[position]);
  }, [periods, position]);

  return {periods, currentIntervals, position, setPosition};
}

/** However far the strip is dragged, the choice moves by one: on to older periods (1) or back (-1). */
function useDragSteps(onStep: (step: 1 | -1) => void) {
  // A pressed tab scrolls the strip too, so each drag counts from where it began.
  const firstOffset = useRef<number>(undefined);

  return {
    onScrollBeginDrag: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      firstOffset.current = nativeEvent.contentOffset.x;
    },
    onScrollEndDrag: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      const {x} = nativeEvent.contentOffset;
      const first = firstOffset.current;
      // The strip is inverted, so a growing offset leads to older periods: from 150 to 20 gives
      // -1, one newer. A drag that ends where it began, or an end without a known start, changes
      // nothing.
      if (first !== undefined && x !== first) onStep(x > first ? 1 : -1);
      firstOffset.current = undefined;
    },
  };
}

/**
 * The strip is at least SMALLEST_TARGET high, however small resPx(43) turns out. The icon's
 * padding of 10 widens its press area by 20 each way, and the equal negative margin keeps that
 * from taking up room in the layout.
 */
function calendarTabStyle({
  colors,
  spacing,
  corners,
  bgColor,
  rightContainerWidth,
}: TallimoTheme & {bgColor?: string; rightContainerWidth: number}) {
  return StyleSheet.create({
    strip: {
      height: Math.max(resPx(43), SMALLEST_TARGET),
      flexDirection: 'row',
      backgroundColor: bgColor ?? colors.primary.primary_400,
    },
    chosenRange: {flex: 1, marginLeft: resPx(50), alignItems: 'center'},
    // As high as the strip, so that a thumb hits it; the tab that is drawn is lower.
    target: {height: '100%', justifyContent: 'center'},
    tab: {
      alignItems: 'center',
      justifyContent: 'center',
      marginHorizontal: resPx(2),
      paddingVertical: resPx(5),
    },
    rangeTab: {paddingHorizontal: resPx(11)},
    selectedTab: {borderRadius: corners.s, backgroundColor: colors.neutrals.white},
    label: {color: colors.secondary.secondary_700},
    iconBox: {
      width: rightContainerWidth,
      marginLeft: 5,
      marginVertical: spacing.xs,
      alignItems: 'center',
      justifyContent: 'center',
      borderLeftWidth: 1,
      borderLeftColor: colors.primary.primary_700,
    },
    icon: {padding: 10, margin: -10},
  });
}
