import type {ComponentType, ReactNode} from 'react';

type Evaluate<Options> = (name: string, options?: Options) => boolean | string | undefined;

interface FeatureProps<Options> {
  names: string[];
  options?: Options;
  children: ReactNode;
}

/** Hooks and components that go by the flags of an evaluator. */
export function createFeatureFlagger<Options>(useEvaluator: () => Evaluate<Options>) {
  const useFeature: Evaluate<Options> = (name, options) => useEvaluator()(name, options);

  const useSomeFeature = (names: string[], options?: Options) => {
    const evaluate = useEvaluator();
    return names.some((name) => evaluate(name, options));
  };
  const useEveryFeature = (names: string[], options?: Options) => {
    const evaluate = useEvaluator();
    return names.every((name) => evaluate(name, options));
  };

  const SomeFeature = ({names, options, children}: FeatureProps<Options>) =>
    useSomeFeature(names, options) ? children : null;
  const EveryFeature = ({names, options, children}: FeatureProps<Options>) =>
    useEveryFeature(names, options) ? children : null;

  const withFeaturesContext = <Props extends object>(Component: ComponentType<Props & {evaluate: Evaluate<Options>}>) =>
    function WithFeatures(props: Props) {
      return <Component {...props} evaluate={useEvaluator()} />;
    };

  return {useFeature, useSomeFeature, useEveryFeature, SomeFeature, EveryFeature, withFeaturesContext};
}
