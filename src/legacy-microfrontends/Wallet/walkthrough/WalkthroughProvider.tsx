import {useRef, useState, type ReactNode} from 'react';
import {WalkthroughContext, type WalkthroughStep} from './WalkthroughContext';
import {WalkthroughOverlay} from './WalkthroughOverlay';

/** Points at marked places of the screens inside it, one after the other. */
export function WalkthroughProvider({children}: {children: ReactNode}) {
  const steps = useRef<WalkthroughStep[]>([]);
  const hasFinished = useRef(false);
  const [shown, setShown] = useState<{step: WalkthroughStep; number: number}>();

  const addStep = (step: WalkthroughStep) => {
    steps.current = [...steps.current, step].sort((one, other) => one.order - other.order);
    return () => {
      steps.current = steps.current.filter((other) => other !== step);
    };
  };
  const show = (number: number) => {
    const step = steps.current[number - 1];
    setShown(step && {step, number});
  };
  const walkthrough = {
    addStep,
    start() {
      if (!hasFinished.current) show(1);
    },
    next: () => show((shown?.number ?? 0) + 1),
    stop: () => setShown(undefined),
    finish() {
      hasFinished.current = true;
      setShown(undefined);
    },
    currentStep: shown?.step,
    currentStepNumber: shown?.number ?? 0,
  };

  return (
    <WalkthroughContext value={walkthrough}>
      {children}
      {shown && <WalkthroughOverlay step={shown.step} />}
    </WalkthroughContext>
  );
}
