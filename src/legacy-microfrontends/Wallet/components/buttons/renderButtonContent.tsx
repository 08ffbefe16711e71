import type {ReactNode} from 'react';
import {ActivityIndicator, Platform} from 'react-native';

interface Indicator {
  active: boolean;
  color: string;
  size: number;
}

/** The indicator while it is active, else the content. */
export function renderButtonContent({active, color, size}: Indicator, renderContent: () => ReactNode) {
  if (!active) return renderContent();
  return <ActivityIndicator color={color} size={Platform.OS === 'ios' ? 'small' : size} />;
}
