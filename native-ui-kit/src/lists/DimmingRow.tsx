import {useState} from 'react';
import {View, type ViewProps} from 'react-native';

/** Dims while a finger or mouse button is down on it, and leaves the press to what surrounds it. */
export function DimmingRow({style, ...viewProps}: ViewProps) {
  const [isPressed, setIsPressed] = useState(false);
  const press = () => setIsPressed(true);
  const release = () => setIsPressed(false);

  return (
    <View
      {...viewProps}
      onTouchStart={press}
      onTouchEnd={release}
      onTouchCancel={release}
      onPointerDown={press}
      onPointerUp={release}
      onPointerLeave={release}
      style={[style, isPressed && {opacity: 0.2}]}
    />
  );
}
