import {use} from 'react';
import {View, type ViewProps} from 'react-native';
import {StepTargetContext} from './CopilotStep';

/** A view that a step of the walkthrough can point at. */
export function WalkthroughableView(props: ViewProps) {
  // Android leaves a view that only holds others out of its tree, and it couldn't be measured.
  return <View {...props} ref={use(StepTargetContext)} collapsable={false} />;
}
