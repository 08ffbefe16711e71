/*
 * Shows a single-month calendar as a card over a backdrop, with an optional coloured header, a
 * message and up to two buttons. Calendar holds the chosen day and turns it into a mark; MonthView
 * holds the month in view and draws it through Month. A pressed day travels up through onDayPress,
 * is stored, and comes back down as a mark and as the header's date. The caller hears of it when
 * OK is pressed, or at once if it passes its own onDayPress.
 */
import {useState, type ReactNode} from 'react';
import {
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {Button} from '../buttons/Button';
import {Icon} from '../icons/Icon';
import {BackdropModal} from '../overlays/BackdropModal';
import {colors as palette} from '../theme/colors';
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {SpokenText} from '../typography/SpokenText';
import {Typography} from '../typography/Typography';
import {getFormatteSelectedDate, parseDay, type DayRecord} from './days';
import {findLanguage, fromMonday, type CalendarLocale} from './languages';
import {dayGrid, Month, type DayMark} from './Month';
import {CalendarThemes, getCalendarTheme, type MonthLook} from './themes';
import {useMonthKeys} from './useMonthKeys';

interface CalendarProps extends Omit<ViewProps, 'style' | 'children'> {
  isVisible?: boolean;
  /** A press beside the card, or the phone's back button. */
  closeModal?: () => void;
  /**
   * Covers the whole coloured top, so titleHint and the edit button go with it. The hint still
   * names the dialog for screen readers.
   */
  showHeader?: boolean;
  titleHint?: string;
  withEditButton?: boolean;
  onEditPress?: () => void;
  message?: ReactNode;
  /**
   * The OK button appears once it has a label, with or without onOkPress.
   */
  okButtonLabel?: string;
  okButtonLabelStyle?: StyleProp<TextStyle>;
  /**
   * The day is undefined when none was pressed, although the header then shows today. It is
   * undefined too when the caller handles onDayPress, as the calendar stores nothing in that case.
   */
  onOkPress?: (day?: DayRecord) => void;
  cancelButtonLabel?: string;
  cancelButtonLabelStyle?: StyleProp<TextStyle>;
  /**
   * Both this and cancelButtonLabel are needed for the cancel button to appear.
   */
  onCancelPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  backdropOpacity?: number;
  /** Name of the month's look. */
  theme?: string;
  selectedColor?: string;
  selectedTextColor?: string;
  locale?: CalendarLocale;
  /** Marks by "yyyy-MM-dd", in place of the calendar's own. */
  markedDates?: Record<string, DayMark>;
  /** No day after this one ("yyyy-MM-dd") can be pressed. */
  lastDay?: string;
  /** Takes the pressed day in place of the calendar, which then chooses none itself. */
  onDayPress?: (day: DayRecord) => void;
}

/**
 * lastDay isn't picked out here: it reaches MonthView in monthProps together with the remaining
 * view props.
 */
export function Calendar({
  isVisible = true,
  closeModal,
  showHeader = true,
  titleHint,
  withEditButton = false,
  onEditPress,
  message,
  okButtonLabel,
  okButtonLabelStyle,
  onOkPress,
  cancelButtonLabel,
  cancelButtonLabelStyle,
  onCancelPress,
  containerStyle,
  testID = 'calendar-id',
  backdropOpacity = 0.2,
  theme = CalendarThemes.default,
  selectedColor = palette.primary.primary_500,
  selectedTextColor = palette.primary.primary_900,
  locale,
  markedDates,
  onDayPress,
  ...monthProps
}: CalendarProps) {
  const {style} = useThemedStyleAdapter(styleCalendar);
  const language = findLanguage(locale);
  // Kept as the whole DayRecord because onOkPress hands it back as it is; dateString serves as the
  // key of its mark.
  const [chosenDay, setChosenDay] = useState<DayRecord>();
  // Until a day is chosen the header shows today, but no mark is set for it.
  const shownDate = chosenDay ? parseDay(chosenDay.dateString) : new Date();
  // Undefined without a chosen day, so the marks passed down are markedDates, else this one, else
  // an empty record. Marks from the caller replace the calendar's own entirely; the two are not
  // merged.
  const ownMarks = chosenDay && {[chosenDay.dateString]: {selected: true, selectedColor, selectedTextColor}};

  const renderHeader = () => (
    <View style={style.header}>
      {titleHint && (
        <Typography variant="xxs" color={palette.primary.primary_900}>
          {titleHint}
        </Typography>
      )}
      <View style={style.headerRow}>
        <Typography variant="xxxl" color={palette.primary.primary_900}>
          {getFormatteSelectedDate(shownDate, language)}
        </Typography>
        {withEditButton && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={getSpokenLabel('edit')}
            onPress={onEditPress}
            style={touchTarget(24)}
          >
            <Icon name="EditIcon" />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );

  return (
    <BackdropModal
      isVisible={isVisible}
      backdropOpacity={backdropOpacity}
      onBackdropPress={closeModal}
      onBackButtonPress={closeModal}
      accessibilityLabel={titleHint ?? getSpokenLabel('chooseDate')}
    >
      <ScrollView style={[style.card, containerStyle]}>
        {showHeader && renderHeader()}
        <MonthView
          {...monthProps}
          locale={locale}
          look={getCalendarTheme('card', theme)}
          marks={markedDates ?? ownMarks ?? {}}
          onDayPress={onDayPress ?? setChosenDay}
          testID={testID}
        />
        {message && <View style={style.message}>{message}</View>}
        <View style={style.buttons}>
          {cancelButtonLabel && onCancelPress && (
            <Button
              type="ghost"
              size="m"
              Label={cancelButtonLabel}
              labelStyle={cancelButtonLabelStyle}
              containerStyle={style.button}
              onPress={onCancelPress}
              testID={`${testID}-cancel-button`}
            />
          )}
          {okButtonLabel && (
            <Button
              type="ghost"
              size="m"
              Label={okButtonLabel}
              labelStyle={okButtonLabelStyle}
              containerStyle={[style.button, style.okButton]}
              onPress={() => onOkPress?.(chosenDay)}
              testID={`${testID}-ok-button`}
            />
          )}
        </View>
      </ScrollView>
    </BackdropModal>
  );
}

/**
 * The testID is required here and travels with viewProps to the outer view, while Calendar derives
 * the ids of its buttons from the same value.
 */
interface MonthViewProps extends ViewProps {
  locale?: CalendarLocale;
  look: MonthLook;
  marks: Record<string, DayMark>;
  lastDay?: string;
  onDayPress: (day: DayRecord) => void;
  testID: string;
}

/** One month with arrows to its neighbours; it opens on the month of the marked day. */
function MonthView({locale, look, marks, lastDay, onDayPress, ...viewProps}: MonthViewProps) {
  const {style} = useThemedStyleAdapter(styleCalendar);
  const language = findLanguage(locale);
  // The initializer runs on mount alone, so marks that change later don't move the month in view.
  // The first key decides: with marks for "2024-05-20" and "2024-03-02", in that order, May 2024
  // opens. Without marks it is the current month.
  const [firstDay, setFirstDay] = useState(() => {
    const [markedDay] = Object.keys(marks);
    const date = markedDay ? parseDay(markedDay) : new Date();
    // Pinned to the first, since a later day could overflow when the month changes: one month on
    // from January 31 would land in March.
    return new Date(date.getFullYear(), date.getMonth(), 1);
  });
  const year = firstDay.getFullYear();
  const month = firstDay.getMonth();
  // Date carries the year by itself: from December 2024, month 11 + 1 gives January 2025, and from
  // January, 0 - 1 gives December of the year before.
  const turn = (step: 1 | -1) => setFirstDay(new Date(year, month + step, 1));
  // The keyboard gets the same turn function as the arrows, so both ways of changing the month
  // follow one path.
  const keyProps = useMonthKeys(turn);

  // The icon has no text, so the label in the calendar's language is what a screen reader says for
  // the arrow.
  const renderArrow = (name: 'ChevronLeftIcon' | 'ChevronRightIcon', label: string, step: 1 | -1) => (
    <TouchableOpacity accessibilityRole="button" aria-label={label} onPress={() => turn(step)} style={style.arrow}>
      <Icon name={name} />
    </TouchableOpacity>
  );

  // The weekday names and the title come from the same language object as the grid. The names are
  // put in order from Monday, and each serves as a React key, so the short names of a language
  // must differ from one another.
  return (
    <View {...viewProps} style={style.month}>
      <View style={style.monthHeader}>
        {renderArrow('ChevronLeftIcon', language.previousMonth, -1)}
        <SpokenText onlyChanges textStyle={style.monthTitle}>
          {`${language.months[month]} ${year}`}
        </SpokenText>
        {renderArrow('ChevronRightIcon', language.nextMonth, 1)}
      </View>
      <View style={style.dayNames}>
        {fromMonday(language.shortWeekdays).map((name) => (
          <Typography key={name} textStyle={style.dayName}>
            {name}
          </Typography>
        ))}
      </View>
      <View {...dayGrid} {...keyProps}>
        <Month
          year={year}
          month={month}
          language={language}
          look={look}
          marks={marks}
          lastDay={lastDay}
          onDayPress={onDayPress}
        />
      </View>
    </View>
  );
}

/**
 * One set of styles for Calendar and MonthView, which each adapt it on their own; a change to a
 * shared key shows in both. The header repeats the card's top corners because it paints its own
 * background there, and its square corners would otherwise cover the round ones.
 */
function styleCalendar({colors, spacing, corners}: TallimoTheme) {
  const {secondary_700} = colors.secondary;

  return StyleSheet.create({
    card: {
      // As high as its content, or as the screen where that is lower.
      flexGrow: 0,
      paddingBottom: spacing.m,
      borderRadius: corners.m,
      backgroundColor: colors.neutrals.white,
    },
    header: {
      alignItems: 'flex-start',
      paddingHorizontal: spacing.xl,
      paddingVertical: spacing.m,
      borderTopLeftRadius: corners.m,
      borderTopRightRadius: corners.m,
      backgroundColor: colors.primary.primary_500,
    },
    headerRow: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: spacing.xl,
    },
    month: {paddingHorizontal: 12},
    monthHeader: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: spacing.xs},
    monthTitle: {fontSize: 14, lineHeight: 20, fontWeight: '500', opacity: 0.7, color: secondary_700},
    arrow: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
    dayNames: {flexDirection: 'row', marginTop: 7, marginBottom: 12},
    dayName: {flex: 1, fontSize: 12, lineHeight: 16, fontWeight: '400', textAlign: 'center', color: secondary_700},
    message: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing.xs,
      marginHorizontal: spacing.m,
      marginVertical: spacing.l,
      borderRadius: corners.m,
      backgroundColor: colors.semantic.info.info_100,
    },
    buttons: {flexDirection: 'row', justifyContent: 'flex-end', paddingRight: spacing.l},
    button: {width: 'auto', minHeight: 44},
    okButton: {marginLeft: spacing.xxl},
  });
}
