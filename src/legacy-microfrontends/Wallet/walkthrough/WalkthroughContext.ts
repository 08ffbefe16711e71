import {createContext, useContext, type RefObject} from 'react';
import type {View} from 'react-native';

export interface WalkthroughStep {
  name: string;
  order: number;
  text: string;
  /** What the step points at. */
  target: RefObject<View | null>;
}

interface Walkthrough {
  /** Takes a step into the walkthrough; what it returns takes it out again. */
  addStep(step: WalkthroughStep): () => void;
  /** Begins at the first step, unless there is none or the user has seen them all. */
  start(): void;
  next(): void;
  /** Ends it before the last step. */
  stop(): void;
  /** Ends it for good. */
  finish(): void;
  currentStep: WalkthroughStep | undefined;
  /** Counted from 1. */
  currentStepNumber: number;
}

export const WalkthroughContext = createContext({} as Walkthrough);

export const useWalkthrough = () => useContext(WalkthroughContext);
