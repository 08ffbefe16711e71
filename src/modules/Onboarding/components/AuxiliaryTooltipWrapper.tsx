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

/** By then a press has done its work, such as opening another tab. */
const PRESS_MS = 500;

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
    // Sheets wait for the hint to go, and must not open under the finger that closes it.
    if (shownTask) setTimeout(setAuxiliaryTooltip, PRESS_MS, shownTask, false);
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
