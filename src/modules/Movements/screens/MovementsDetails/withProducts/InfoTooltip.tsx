/*
 * Wraps an info icon in the kit's tooltip and keeps for itself whether that is open: a tap on the
 * icon opens it and the tooltip's own `onClose` shuts it. The label is also what a screen reader
 * says for the icon.
 */
import {resPx, Tooltip} from 'native-ui-kit';
import {NEARBY_PRESS} from 'native-ui-kit/theme/touchTarget';
import {useState} from 'react';
import {TouchableOpacity} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';

interface InfoTooltipProps {
  label: string;
  /**
   * Width before scaling: `resPx` is applied here, so callers pass a plain number such as 180.
   */
  labelWidth: number;
}

/** An icon that explains the amount beside it when tapped. */
export function InfoTooltip({label, labelWidth}: InfoTooltipProps) {
  const [isVisible, setIsVisible] = useState(false);

  return (
    <Tooltip
      label={label}
      labelWidth={resPx(labelWidth)}
      isVisible={isVisible}
      showChildInTooltip={false}
      onClose={() => setIsVisible(false)}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={NEARBY_PRESS}
        onPress={() => setIsVisible(true)}
      >
        <AppIcon name="info" size={resPx(18)} />
      </TouchableOpacity>
    </Tooltip>
  );
}
