import {CheckBoxV2, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppImage, type ImageKey} from '@/modules/core/design/images/AppImage';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import type {TaskType} from '@/modules/Onboarding/types';

export interface FeatureOnboardingTask {
  type: TaskType;
  title: string;
  /** The screen on which it is done. */
  navigateTo?: string;
}

interface FeatureOnboardingTaskItemProps {
  task: FeatureOnboardingTask;
  onTaskToggle: (task: FeatureOnboardingTask) => void;
  isLastItem?: boolean;
}

const TASK_TYPE_TO_IMAGE_MAP: Record<TaskType, ImageKey> = {
  create_product: 'core.inventory',
  create_sale: 'core.sale',
  create_expense: 'core.expense',
};

export function FeatureOnboardingTaskItem({task, onTaskToggle, isLastItem = false}: FeatureOnboardingTaskItemProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const isDone = useFeatureOnboarding().isTaskCompleted(task.type);

  return (
    <Pressable
      role="checkbox"
      aria-checked={isDone}
      aria-label={task.title}
      disabled={isDone}
      style={({pressed}) => [style.row, !isLastItem && style.line, pressed && style.pressed]}
      onPress={() => onTaskToggle(task)}
    >
      <AppImage source={TASK_TYPE_TO_IMAGE_MAP[task.type]} resizeMode="contain" width={resPx(24)} height={resPx(24)} />
      <Typography fontWeight="800" numberOfLines={1} textStyle={style.title}>
        {task.title}
      </Typography>
      {/* The row is the one control. */}
      <View aria-hidden pointerEvents="none">
        <CheckBoxV2 checked={isDone} disabled checkBoxStyle={style.checkBox} testID={`task-checkbox-${task.type}`} />
      </View>
    </Pressable>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      minHeight: resPx(52),
      paddingVertical: spacing.xs,
    },
    line: {borderBottomWidth: 1, borderBottomColor: colors.neutrals.gray_300},
    pressed: {opacity: 0.5},
    title: {flex: 1, textDecorationLine: 'underline'},
    checkBox: {marginTop: 0, marginRight: 0},
  });
