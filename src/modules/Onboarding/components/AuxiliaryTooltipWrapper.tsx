import type {ReactNode} from 'react';
import {useFeatureOnboardingStore} from '@/modules/Onboarding/hooks/useFeatureOnboardingStore';
import type {TaskType} from '@/modules/Onboarding/types';
import {FeatureOnboardingTooltipV2, type ArrowPosition} from './FeatureOnboardingTooltipV2';

interface AuxiliaryTooltipWrapperProps {
  children: ReactNode;
  taskType: TaskType | TaskType[];
  text: string;
  onHide?: () => void;
  topAdjustment?: number;
  arrowPosition?: ArrowPosition;
}

/** After a first task, shows where the next one of its kind begins. */
export function AuxiliaryTooltipWrapper({
  taskType,
  onHide,
  arrowPosition = 'right',
  ...tooltip
}: AuxiliaryTooltipWrapperProps) {
  const {auxiliaryTooltips, setAuxiliaryTooltip} = useFeatureOnboardingStore();
  const shownTask = [taskType].flat().find((type) => auxiliaryTooltips[type]);

  const handleHide = () => {
    if (shownTask) setAuxiliaryTooltip(shownTask, false);
    onHide?.();
  };

  return (
    <FeatureOnboardingTooltipV2
      shouldShow={shownTask !== undefined}
      arrowPosition={arrowPosition}
      onHide={handleHide}
      {...tooltip}
    />
  );
}
