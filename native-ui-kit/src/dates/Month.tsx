import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {colors} from '../theme/colors';
import {Typography} from '../typography/Typography';
import {listWeeks, toDayRecord, toDayText, type DayRecord} from './days';
import type {CalendarLanguage} from './languages';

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
  /** Height and width of a day's disc. */
  cellSize: number;
  fontSize: number;
  marks: Record<string, DayMark | undefined>;
  /** No day after this one ("yyyy-MM-dd") can be pressed. */
  lastDay?: string;
  onDayPress: (day: DayRecord) => void;
}

/** The weeks of one month. */
export const Month = memo(function Month({
  year,
  month,
  language,
  cellSize,
  fontSize,
  marks,
  lastDay,
  onDayPress,
}: MonthProps) {
  const today = toDayText(new Date());
  const disc = {width: cellSize, height: cellSize, borderRadius: cellSize / 2};

  const renderDay = (date: Date) => {
    const text = toDayText(date);
    const mark = marks[text];
    const isTooLate = lastDay !== undefined && text > lastDay;

    return (
      <Pressable
        role="button"
        aria-label={`${date.getDate()} de ${language.months[month].toLowerCase()} de ${year}`}
        aria-selected={Boolean(mark?.selected || mark?.continuesBefore)}
        disabled={isTooLate}
        onPress={() => onDayPress(toDayRecord(date))}
        style={styles.day}
      >
        {mark?.continuesBefore && <View style={[styles.band, styles.leftHalf, {height: cellSize}]} />}
        {mark?.continuesAfter && <View style={[styles.band, styles.rightHalf, {height: cellSize}]} />}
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

  return listWeeks(year, month).map((week, index) => (
    <View key={index} style={styles.week}>
      {week.map((date, column) => (
        <View key={column} style={styles.cell}>
          {date && renderDay(date)}
        </View>
      ))}
    </View>
  ));
});

const styles = StyleSheet.create({
  week: {flexDirection: 'row'},
  cell: {flex: 1},
  day: {alignItems: 'center', justifyContent: 'center', paddingVertical: 2},
  disc: {alignItems: 'center', justifyContent: 'center'},
  today: {borderWidth: 1, borderColor: colors.secondary.secondary_700},
  tooLate: {color: colors.neutrals.gray_500},
  band: {position: 'absolute', top: 2, width: '50%', backgroundColor: colors.primary.primary_100},
  leftHalf: {left: 0},
  rightHalf: {right: 0},
});
