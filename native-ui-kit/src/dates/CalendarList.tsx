/*
 * Shows a full-width panel with a scrolling list of months in which a range of days is chosen.
 * useGenerateRange holds the range: a tap in any month goes to chooseDay, and the resulting marks
 * go back to the months and the resulting range to the header. Nothing is reported while days are
 * tapped; the save button hands over the range with its formatted text. The list is laid out from
 * computed heights, so it can open on the current month without measuring those before it.
 */
import {
  FlatList,
  StyleSheet,
  TouchableOpacity,
  View,
  type FlatListProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {Button} from '../buttons/Button';
import {Icon} from '../icons/Icon';
import {BackdropModal, type BackdropModalProps} from '../overlays/BackdropModal';
import {colors as palette} from '../theme/colors';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {listWeeks, toDayText} from './days';
import {findLanguage, getWeekDayNames, type CalendarLocale} from './languages';
import {dayGrid, Month} from './Month';
import {getFormatteSelectedRange, type DateRange} from './range';
import {CalendarThemes, getCalendarTheme} from './themes';
import {useGenerateRange} from './useGenerateRange';

export interface CalendarRangeSelection {
  /** Both days as "yyyy-MM-dd"; the same one when only one was tapped. */
  selectedDate: Required<DateRange>;
  /**
   * The same text that the header showed at the time of saving, in the list's language.
   */
  formatted: string;
}

interface CalendarListProps extends Partial<FlatListProps<ReturnType<typeof listMonths>[number]>> {
  /**
   * Called from the save button once at least one day is chosen; before that, a press on the
   * button does nothing.
   */
  onSavePress?: (selection: CalendarRangeSelection) => void;
  onClosePress?: () => void;
  onSaveLabel?: string;
  titleHint?: string;
  locale?: CalendarLocale;
  /** No day after today can be chosen. */
  hasMaxDay?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Name of the months' look. */
  theme?: string;
  /**
   * Spread after the panel's own modal settings, so whatever is given here replaces them, the back
   * button's handler and the label included.
   */
  modalProps?: BackdropModalProps;
  /** How many months the list goes back and ahead. */
  pastScrollRange?: number;
  /**
   * Defaults to 2, or to 0 with hasMaxDay; an explicit number wins over both.
   */
  futureScrollRange?: number;
}

/**
 * The remaining props go to the FlatList after its defaults, so a caller can replace
 * initialScrollIndex or keyExtractor, but not data or renderItem, which are set last.
 */
export function CalendarList({
  onSavePress,
  onClosePress,
  onSaveLabel = 'GUARDAR',
  titleHint = 'ESCOGER FECHA',
  locale = 'es',
  hasMaxDay = false,
  containerStyle,
  testID = 'calendar-list-id',
  theme = CalendarThemes.default,
  modalProps,
  pastScrollRange = 12,
  // Then the list ends with this month, and those before it are in view.
  futureScrollRange = hasMaxDay ? 0 : 2,
  ...listProps
}: CalendarListProps) {
  const {style} = useThemedStyleAdapter(styleCalendarList);
  const language = findLanguage(locale);
  const look = getCalendarTheme('list', theme);
  // The range lives in the hook, so it lasts as long as this component stays mounted.
  const {selectedDate, markedDates, chooseDay} = useGenerateRange();
  const formatted = getFormatteSelectedRange(selectedDate, language);

  const save = () => {
    // With a single tap endDate is missing and takes the value of startDate: a tap on "2024-05-20"
    // is saved as a range from that day to itself.
    const {startDate, endDate = startDate} = selectedDate;
    // Without a start both are undefined and nothing is sent. The check also proves to TypeScript
    // that both days are there, as Required<DateRange> demands.
    if (startDate && endDate) onSavePress?.({selectedDate: {startDate, endDate}, formatted});
  };

  const renderHeader = () => (
    <View style={style.header}>
      <View style={style.headerRow}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={getSpokenLabel('close')}
          onPress={onClosePress}
          style={touchTarget(24)}
          testID={`${testID}-close-button`}
        >
          <Icon name="CloseIcon" />
        </TouchableOpacity>
        <Button
          type="ghost"
          size="s"
          Label={onSaveLabel}
          containerStyle={style.save}
          onPress={save}
          testID={`${testID}-save-button`}
        />
      </View>
      <View style={style.range}>
        <Typography variant="xxs" fontFamily={FontTypes.Roboto700} color={palette.secondary.secondary_500}>
          {titleHint}
        </Typography>
        <Typography variant="xxxl" fontFamily={FontTypes.Roboto700} color={palette.secondary.secondary_500}>
          {formatted}
        </Typography>
      </View>
    </View>
  );

  // Built again at each draw, as is renderItem. FlatList compares its props shallowly, so this is
  // how new marks reach the months; if both were memoized, the marks would have to be among the
  // dependencies or in extraData.
  const months = listMonths(pastScrollRange, futureScrollRange, look.cellSize);
  return (
    <BackdropModal
      isVisible
      coverScreen={false}
      hasBackdrop={false}
      onBackButtonPress={onClosePress}
      accessibilityLabel={titleHint}
      style={style.modal}
      {...modalProps}
    >
      <View style={[style.panel, containerStyle]} testID={testID}>
        {renderHeader()}
        <View style={style.weekDays} testID={`${testID}-week-days`}>
          {getWeekDayNames(language).map((name, index) => (
            <Typography key={index} numberOfLines={1} textStyle={style.weekDay}>
              {name}
            </Typography>
          ))}
        </View>
        <View {...dayGrid} style={style.months}>
          <FlatList
            keyExtractor={({year, month}) => `${year}-${month}`}
            initialScrollIndex={pastScrollRange}
            initialNumToRender={3}
            getItemLayout={(_, index) => {
              // The list may ask for an index outside the data; zeros answer it in place of an
              // error.
              const {height = 0, offset = 0} = months[index] ?? {};
              return {index, length: height, offset};
            }}
            {...listProps}
            data={months}
            renderItem={({item: {year, month, height}}) => (
              <View style={[style.month, {height}]}>
                <View style={style.monthHeader}>
                  <Typography textStyle={style.monthTitle}>{`${language.months[month]} ${year}`}</Typography>
                </View>
                <Month
                  year={year}
                  month={month}
                  language={language}
                  look={look}
                  marks={markedDates}
                  lastDay={hasMaxDay ? toDayText(new Date()) : undefined}
                  onDayPress={({dateString}) => chooseDay(dateString)}
                />
              </View>
            )}
          />
        </View>
      </View>
    </BackdropModal>
  );
}

/**
 * Added to the cell's height for each week when a month's height is worked out.
 */
const WEEK_GAP = 4;
/**
 * Used both in the sum and as the height of the title's box; the two must stay equal, or the days
 * would no longer fit the computed height.
 */
const MONTH_TITLE_HEIGHT = 52;

/** The months around this one with their places in the list, which opens on the current month. */
function listMonths(past: number, future: number, dayHeight: number) {
  const today = new Date();
  // Running sum of the heights so far. Array.from calls its function in rising order, so each
  // month starts where the one before it ends.
  let offset = 0;

  // With 12 back and 2 ahead there are 15 months, and the current one stands at index 12, the same
  // number as pastScrollRange, which the list uses as its initialScrollIndex.
  return Array.from({length: past + 1 + future}, (_, index) => {
    // A negative month rolls into earlier years: in March, 2 - 12 + 0 = -10 gives March of the
    // year before. Day 1 exists in each month, so nothing spills into the next.
    const first = new Date(today.getFullYear(), today.getMonth() - past + index, 1);
    const [year, month] = [first.getFullYear(), first.getMonth()];
    // A month of five weeks with cells of 32 comes to 52 + 5 * (32 + 4) = 232. The item is drawn
    // with exactly this height, which is what keeps getItemLayout true.
    const height = MONTH_TITLE_HEIGHT + listWeeks(year, month).length * (dayHeight + WEEK_GAP);
    const place = {year, month, height, offset};
    offset += height;
    return place;
  });
}

/**
 * The flex on panel and months gives the list a bounded height to scroll in. The save button is at
 * least 44 high, and its negative margins keep part of that from stretching the header row.
 */
function styleCalendarList({colors, spacing}: TallimoTheme) {
  const {secondary_700} = colors.secondary;

  return StyleSheet.create({
    modal: {margin: 0},
    panel: {flex: 1, width: '100%', backgroundColor: colors.neutrals.white},
    header: {
      paddingTop: spacing.l,
      paddingHorizontal: spacing.l,
      paddingBottom: spacing.m,
      backgroundColor: colors.primary.primary_500,
    },
    headerRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    save: {width: 'auto', minHeight: 44, marginVertical: -spacing.xxs},
    range: {marginTop: resPx(8), marginLeft: resPx(33)},
    weekDays: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginHorizontal: resPx(18),
      marginTop: spacing.l,
      marginBottom: spacing.s,
      paddingBottom: spacing.xxxs,
      borderBottomWidth: 1,
      borderBottomColor: secondary_700,
    },
    weekDay: {width: resPx(32), fontSize: 14, lineHeight: 20, textAlign: 'center', color: secondary_700},
    months: {flex: 1},
    month: {paddingHorizontal: 12},
    monthHeader: {height: MONTH_TITLE_HEIGHT, justifyContent: 'center', paddingLeft: 12},
    monthTitle: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: secondary_700},
  });
}
