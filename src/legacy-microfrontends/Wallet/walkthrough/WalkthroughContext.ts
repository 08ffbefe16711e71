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
  /** Begins at the first step; nothing happens when there is none. */
  start(): void;
  /** Shows the following step; after the last one it stops. */
  next(): void;
  stop(): void;
  currentStep: WalkthroughStep | undefined;
  /** Counted from 1. */
  currentStepNumber: number;
}

export const WalkthroughContext = createContext({} as Walkthrough);

export const useWalkthrough = () => useContext(WalkthroughContext);
