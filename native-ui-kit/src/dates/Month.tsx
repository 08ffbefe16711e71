/*
 * Draws one month as rows of seven cells, with a button for each day. `listWeeks` supplies the
 * dates and the blanks, and `renderDay` turns a date into "yyyy-MM-dd" text, which finds its mark,
 * recognises today and is compared with `lastDay`. A press hands a day record to the caller. No
 * choice is stored here: it comes back through `marks`, which must be a new object after a change,
 * since `memo` compares props by identity.
 */
import {memo} from 'react';
import {Platform, Pressable, StyleSheet, View, type ViewProps} from 'react-native';
import {colors} from '../theme/colors';
import {SMALLEST_TARGET} from '../theme/touchTarget';
import {sayChosen} from '../typography/spokenState';
import {Typography} from '../typography/Typography';
import {listWeeks, toDayRecord, toDayText, type DayRecord} from './days';
import type {CalendarLanguage} from './languages';
import type {MonthLook} from './themes';

/**
 * The first day of a range has a disc and `continuesAfter`, the last a disc and `continuesBefore`,
 * and the days between have both flags but no disc.
 */
export interface DayMark {
  selected?: boolean;
  selectedColor?: string;
  selectedTextColor?: string;
  /** The day belongs to a range that goes on to its left or right. */
  continuesBefore?: boolean;
  continuesAfter?: boolean;
}

interface MonthProps {
  year: number;
  /** 0 to 11. */
  month: number;
  language: CalendarLanguage;
  look: MonthLook;
  /**
   * Keyed by "yyyy-MM-dd"; a day without an entry is drawn plain.
   */
  marks: Record<string, DayMark | undefined>;
  /** No day after this one ("yyyy-MM-dd") can be pressed. */
  lastDay?: string;
  onDayPress: (day: DayRecord) => void;
}

/** The days stand in a grid that browsers and their screen readers know how to move in. */
const sayGrid = (role: string) => (Platform.OS === 'web' ? ({role} as ViewProps) : undefined);
export const dayGrid = sayGrid('grid');

/** The weeks of one month. What holds them is a `dayGrid`. */
export const Month = memo(function Month({
  year,
  month,
  language,
  look: {cellSize, fontSize},
  marks,
  lastDay,
  onDayPress,
}: MonthProps) {
  const today = toDayText(new Date());
  const disc = {width: cellSize, height: cellSize, borderRadius: cellSize / 2};
  // Padding above and below lifts a small disc's button to `SMALLEST_TARGET` in height. It never
  // falls under 2, so large discs in neighbouring rows stay apart.
  const gap = Math.max(2, (SMALLEST_TARGET - cellSize) / 2);
  // An absolutely placed band ignores the button's padding, so it needs the same gap as its `top`
  // to line up with the disc.
  const band = {top: gap, height: cellSize};

  const renderDay = (date: Date) => {
    const text = toDayText(date);
    const mark = marks[text];
    // Zero-padded text sorts in date order, so "2026-03-01" > "2026-02-28" holds without parsing.
    // `lastDay` itself can still be pressed.
    const isTooLate = lastDay !== undefined && text > lastDay;

    // Days between the ends have no disc, so `continuesBefore` is what makes them spoken as
    // chosen. The bands come before the disc so that it is painted over them.
    return (
      <Pressable
        role="button"
        aria-label={`${date.getDate()} de ${language.months[month]} de ${year}`.toLowerCase()}
        {...sayChosen(Boolean(mark?.selected || mark?.continuesBefore))}
        {...(text === today && {'aria-current': 'date'})}
        disabled={isTooLate}
        onPress={() => onDayPress(toDayRecord(date))}
        style={[styles.day, {paddingVertical: gap}]}
      >
        {mark?.continuesBefore && <View style={[styles.band, styles.leftHalf, band]} />}
        {mark?.continuesAfter && <View style={[styles.band, styles.rightHalf, band]} />}
        <View
          style={[
            styles.disc,
            disc,
            text === today && styles.today,
            mark?.selected && {backgroundColor: mark.selectedColor},
          ]}
        >
          <Typography
            color={(mark?.selected && mark.selectedTextColor) || undefined}
            textStyle={[{fontSize, lineHeight: fontSize * 1.4}, isTooLate && styles.tooLate]}
          >
            {date.getDate()}
          </Typography>
        </View>
      </Pressable>
    );
  };

  // Blank cells keep their width, which leaves 1 March 2026, a Sunday, in the seventh column.
  return listWeeks(year, month).map((week, index) => (
    <View key={index} {...sayGrid('row')} style={styles.week}>
      {week.map((date, column) => (
        <View key={column} {...(date && sayGrid('gridcell'))} style={styles.cell}>
          {date && renderDay(date)}
        </View>
      ))}
    </View>
  ));
});

const styles = StyleSheet.create({
  week: {flexDirection: 'row'},
  cell: {flex: 1},
  day: {alignItems: 'center', justifyContent: 'center'},
  disc: {alignItems: 'center', justifyContent: 'center'},
  today: {borderWidth: 1, borderColor: colors.secondary.secondary_700},
  tooLate: {color: colors.neutrals.gray_500},
  band: {position: 'absolute', width: '50%', backgroundColor: colors.primary.primary_100},
  leftHalf: {left: 0},
  rightHalf: {right: 0},
});
