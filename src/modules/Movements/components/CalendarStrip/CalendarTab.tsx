/*
 * Shows the periods of the chosen kind as a horizontal list that starts at the right, next to a
 * button that opens the picker for other kinds. The periods, the active position and the kind live
 * in a shared store, so a choice made here reaches other readers of it and outlasts this
 * component. Three hooks work beside the rendering, two of them on the list through its ref. A
 * range of one's own appears as a single card with its label.
 */
import {useNavigation} from '@react-navigation/native';
import {resPx, resText, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {SMALLEST_TARGET} from 'native-ui-kit/theme/touchTarget';
import {memo, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {dateRangePickerStore, useDateRangePicker} from '@/modules/Movements/stores/dateRangePickerStore';
import {DateRangeType, type DateRangeInterval} from '@/modules/Movements/types';
import {CalendarTabCard} from './CalendarTabCard';
import {useCalendarInitialDate} from './useCalendarInitialDate';
import {useCalendarInterval} from './useCalendarInterval';
import {useFollowChoice} from './useFollowChoice';

/**
 * Position 0 is the current period and higher numbers lie further back: on 15 May, 3 means 12 May.
 */
interface CalendarTabProps {
  /** The day, such as "2024-05-13", or the position of the period to start with, in place of the chosen one. */
  initialDate?: string | number;
  /**
   * Runs after the store has taken the pressed period, so it can read the new choice there.
   */
  onPressTab?: () => void;
  /** Kinds of range that can't be chosen here. */
  excludeOptions?: DateRangeType[];
}

/** The strip of periods, the current one at the right end, with the way to other kinds of range. */
export function CalendarTab({initialDate, onPressTab, excludeOptions = []}: CalendarTabProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.core.movements.filterCalendar'});
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation<AppNavigation>();
  // Null as long as there are no periods, since the list isn't rendered then. It also changes when
  // a new `key` mounts the list again.
  const list = useRef<FlatList<DateRangeInterval>>(null);
  const {intervals, activeIndex, kind, customDateLabel} = useDateRangePicker((state) => ({
    intervals: state.selectedInterval,
    activeIndex: state.activeIndex,
    kind: state.dateRangeType,
    customDateLabel: state.customDateLabel,
  }));
  // Effects within these hooks run in the order of the calls, so moving one may change which has
  // the last word on the list's position.
  useCalendarInterval();
  useCalendarInitialDate(list, initialDate);
  useFollowChoice(list);

  // Measured like its text, which stays large in a low window.
  const cardWidth = resText(kind === DateRangeType.lastWeek ? 100 : 76);

  // The date and the position are written together: the date tells what to show, the position
  // which card is highlighted. With one of them left out, the two would disagree.
  const pressTab = (position: number) => {
    const {setSelectedDate, setActiveIndex} = dateRangePickerStore.getState();
    setSelectedDate(intervals[position]!);
    setActiveIndex(position);
    onPressTab?.();
  };

  // `cardWidth` serves the cards, the snapping and `getItemLayout`, and must stay the same in all
  // three, or the list would scroll to the wrong place. At a width of 76, position 3 starts at
  // 228. `extraData` makes the list draw its rows again when just the active position changes, as
  // `data` is the same then.
  return (
    <View style={style.strip}>
      {kind === DateRangeType.custom && customDateLabel && (
        <View style={style.customRange}>
          <CalendarTabCard selected label={customDateLabel} width={resText(100)} />
        </View>
      )}
      {intervals.length > 0 && (
        <FlatList
          // Another kind or a new day selects the newest period, and the list opens anew there.
          key={`${kind}-${intervals[0]?.id}`}
          ref={list}
          role="tablist"
          horizontal
          inverted
          showsHorizontalScrollIndicator={false}
          snapToInterval={cardWidth}
          windowSize={7}
          data={intervals}
          extraData={activeIndex}
          keyExtractor={({id, label}) => `${id}-${label}`}
          getItemLayout={(_, index) => ({index, length: cardWidth, offset: cardWidth * index})}
          renderItem={({item, index}) => (
            <PeriodCard
              label={item.label}
              width={cardWidth}
              selected={index === activeIndex}
              position={index}
              onPress={pressTab}
            />
          )}
        />
      )}
      <Pressable
        role="button"
        aria-label={t('title')}
        onPress={() => navigation.navigate('DateRangePickerModal', {excludeOptions})}
        style={style.calendarButton}
        testID="date-icon"
      >
        <AppIcon name="calendar" />
      </Pressable>
    </View>
  );
}

/**
 * One period of the strip; all but `position` and `onPress` goes straight to the card.
 */
interface PeriodCardProps {
  label: string;
  width: number;
  selected: boolean;
  position: number;
  onPress: (position: number) => void;
}

/**
 * Hands its own position back on a press, so that one handler can serve all the cards.
 */
const PeriodCard = memo(function PeriodCard({position, onPress, ...card}: PeriodCardProps) {
  return <CalendarTabCard {...card} onPress={() => onPress(position)} />;
});

/**
 * The automatic left margin keeps the calendar button at the right edge even when the list is
 * absent. The negative outline offset draws the outline inside the button, within the strip's
 * height.
 */
function createStyles({colors}: TallimoTheme) {
  const {primary_400, primary_700} = colors.primary;

  return StyleSheet.create({
    strip: {
      height: SMALLEST_TARGET,
      flexDirection: 'row',
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: primary_700,
      backgroundColor: primary_400,
    },
    customRange: {flex: 1, alignItems: 'center'},
    calendarButton: {
      width: resPx(56),
      marginLeft: 'auto',
      alignItems: 'center',
      justifyContent: 'center',
      borderLeftWidth: 1,
      borderLeftColor: primary_700,
      outlineOffset: -3,
    },
  });
}
