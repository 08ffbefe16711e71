import {createContext, useEffect, useRef, type ReactNode, type RefObject} from 'react';
import type {View} from 'react-native';
import {useWalkthrough} from './WalkthroughContext';

export const StepTargetContext = createContext<RefObject<View | null> | undefined>(undefined);

interface CopilotStepProps {
  name: string;
  order: number;
  text: string;
  children?: ReactNode;
}

/** Marks the walkthroughable view in it as a step. */
export function CopilotStep({name, order, text, children}: CopilotStepProps) {
  const target = useRef<View>(null);
  const {addStep} = useWalkthrough();

  useEffect(() => addStep({name, order, text, target}), [addStep, name, order, text]);

  return <StepTargetContext value={target}>{children}</StepTargetContext>;
}
