/*
 * Fetches the statistics and shows a skeleton, the widget or nothing. The widget is one large
 * button: a press anywhere logs the event and then goes to the route that came with the data.
 * Skeleton and widget share the same frame style, which keeps the page from moving when one
 * replaces the other.
 */
import {CommonActions, useNavigation} from '@react-navigation/native';
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {BarChartIcon, ChevronRightIcon, EyeIcon} from 'native-ui-kit/icons/outlines';
import {useTranslation} from 'react-i18next';
import {Platform, StyleSheet, TouchableOpacity, View} from 'react-native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {Placeholder} from '@/modules/HomeV2/components/Placeholder';
import {StatisticsCard} from './StatisticsCard';
import {useStatisticsData, type StatisticsSectionData} from './useStatisticsData';

/**
 * Used both for the placeholder and for the least height of the frame; the two have to stay equal.
 */
const SKELETON_HEIGHT = 320;

/** How the store is doing; the home service says in which figures. */
export function StatisticsSection() {
  // Data comes first: once there is some, a new fetch or a failure doesn't take the widget away.
  // Without data the skeleton is shown only until the first failure has been counted.
  const {data, isFetching, errorUpdateCount} = useStatisticsData();

  if (data) return <StatisticsWidget statistics={data} />;
  // Later tries go on unseen, or the page would jump with each.
  return isFetching && errorUpdateCount === 0 ? <StatisticsSectionSkeleton /> : null;
}

function StatisticsWidget({statistics}: {statistics: StatisticsSectionData}) {
  // Without a cta both label and route are undefined; the widget is still drawn, but can't lead
  // anywhere.
  const {hasRealStats, subtitle, cards = [], cta: {label, route} = {}} = statistics;
  const {t} = useTranslation('translation', {keyPrefix: 'home'});
  const navigation = useNavigation();
  // The layout depends on the content: a lone card is centred, and the space above the cards is
  // needed only below a subtitle.
  const {style} = useThemedStyleAdapter(statisticsSectionStyles, {
    isSingle: cards.length === 1,
    hasSubtitle: Boolean(subtitle),
  });

  const openStatistics = () => {
    // Leaves before the event, so a press that leads nowhere isn't logged.
    if (!route) return;
    createAnalyticsEvent({
      eventName: EventNames.homeStatisticsWidgetSelected,
      params: {hasRealStats, ctaRoute: route, ctaLabel: label},
    });
    // The route is a plain text from the data, so it goes out as an action instead of through a
    // typed call.
    navigation.dispatch(CommonActions.navigate(route));
  };

  // On Android an active opacity of 1 keeps the frame from fading under the finger; elsewhere the
  // default applies.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={Platform.OS === 'android' ? 1 : undefined}
      style={style.frame}
      onPress={openStatistics}
      testID="statistics-section-container"
    >
      <View style={style.row}>
        <BarChartIcon />
        <Typography fontWeight="800">{t('statistics.title')}</Typography>
      </View>
      {Boolean(subtitle) && (
        <Typography variant="s" fontWeight="700" numberOfLines={2}>
          {subtitle}
        </Typography>
      )}
      <View style={style.cards}>
        {cards.map((card, index) => (
          <StatisticsCard key={index} card={card} />
        ))}
      </View>
      <View style={[style.row, style.link]}>
        <EyeIcon />
        <Typography variant="s" fontWeight="800" numberOfLines={1} textStyle={style.linkText}>
          {label}
        </Typography>
        <ChevronRightIcon />
      </View>
    </TouchableOpacity>
  );
}

function StatisticsSectionSkeleton() {
  // The flags don't matter here, as the frame is the only style used and it depends on neither.
  const {style} = useThemedStyleAdapter(statisticsSectionStyles, {isSingle: false, hasSubtitle: false});

  return (
    <View style={style.frame} testID="statistics-section-skeleton">
      <Placeholder
        height={SKELETON_HEIGHT}
        blocks={[
          [0, 0, 140, 25, 10],
          ['60%', 0, '40%', 25, 10],
          [0, 40, '100%', 25, 10],
          [0, 80, '48%', 180, 12],
          ['52%', 80, '48%', 180, 12],
          [0, 280, '100%', 25, 10],
        ]}
      />
    </View>
  );
}

/**
 * What the styles need to know about the data.
 */
interface Content {
  isSingle: boolean;
  hasSubtitle: boolean;
}

/**
 * The extra spacing.m in the frame's least height makes up for its top padding, so resPx(320)
 * remains for the content. The cards grow into spare height, which keeps the link at the bottom
 * when there is little to show.
 */
const statisticsSectionStyles = ({colors, corners, spacing, isSingle, hasSubtitle}: TallimoTheme & Content) =>
  StyleSheet.create({
    frame: {
      // As high as its skeleton, so that nothing below it moves.
      minHeight: resPx(SKELETON_HEIGHT) + spacing.m,
      marginVertical: spacing.xxxs,
      marginHorizontal: spacing.m,
      paddingTop: spacing.m,
      paddingHorizontal: spacing.m,
      borderRadius: corners.m,
      backgroundColor: colors.neutrals.white,
      boxShadow: '0 1px 4px rgba(26, 39, 50, 0.16)',
    },
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    cards: {
      flexGrow: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignContent: 'stretch',
      justifyContent: isSingle ? 'center' : 'space-between',
      rowGap: spacing.xs,
      marginTop: hasSubtitle ? spacing.m : 0,
    },
    link: {justifyContent: 'center', paddingVertical: spacing.m},
    linkText: {flexShrink: 1, textDecorationLine: 'underline'},
  });
