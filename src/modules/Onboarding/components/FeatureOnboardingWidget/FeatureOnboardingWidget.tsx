import {CommonActions, useNavigation} from '@react-navigation/native';
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {Accordion} from '@/modules/core/design/Accordion';
import {EventNames} from '@/modules/core/tables/eventNames';
import {ProgressBar} from '@/modules/Onboarding/components/ProgressBar';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {FeatureOnboardingTaskItem, type FeatureOnboardingTask} from './FeatureOnboardingTaskItem';

interface FeatureOnboardingWidgetProps {
  /** What the home service says of it. */
  data: {title: string; subtitle: string; tasks?: FeatureOnboardingTask[]};
}

/** The first tasks of a new owner, as a card of the Home tab. */
export function FeatureOnboardingWidget({data: {title, subtitle, tasks = []}}: FeatureOnboardingWidgetProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation();
  const {totalTasks, completedTasksCount, isFeatureOnboardingWidgetOpen, setFeatureOnboardingWidgetOpen} =
    useFeatureOnboarding();

  const openTask = ({type, navigateTo}: FeatureOnboardingTask) => {
    createAnalyticsEvent({eventName: EventNames.onboardingWidgetTaskSelected, params: {selected_task: type}});
    if (!navigateTo) return;
    navigation.dispatch(CommonActions.navigate(navigateTo, {featureOnboardingOrigin: 'widget'}));
  };

  const progress = <ProgressBar step={completedTasksCount} maxSteps={totalTasks} />;

  return (
    <Accordion
      title={
        <Typography role="heading" variant="xl" fontWeight="800" textStyle={style.title}>
          {title}
        </Typography>
      }
      subtitle={!isFeatureOnboardingWidgetOpen && progress}
      initiallyOpen={isFeatureOnboardingWidgetOpen}
      onToggle={setFeatureOnboardingWidgetOpen}
      containerStyle={style.card}
      contentStyle={style.content}
    >
      <Typography variant="s" textStyle={style.subtitle}>
        {subtitle}
      </Typography>
      {progress}
      {tasks.map((task, index) => (
        <FeatureOnboardingTaskItem
          key={task.type}
          task={task}
          isLastItem={index === tasks.length - 1}
          onTaskToggle={openTask}
        />
      ))}
    </Accordion>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {marginHorizontal: spacing.m, borderWidth: 1, borderColor: colors.neutrals.gray_400},
    title: {flex: 1, color: colors.neutrals.gray_900},
    content: {paddingTop: spacing.xs},
    subtitle: {marginBottom: spacing.xxxs, color: colors.neutrals.gray_900},
  });
