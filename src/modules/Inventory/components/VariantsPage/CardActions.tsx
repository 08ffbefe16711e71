/*
 * Draws a delete button in the danger colour and an edit button beside it, and passes their
 * presses to the caller. Nothing is confirmed here, so `onDelete` has to see to that, as
 * `AttributeCards` does by opening a screen for it.
 */
import {resPx, useTheme} from 'native-ui-kit';
import {View} from 'react-native';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';

interface CardActionsProps {
  /**
   * Both labels are for screen readers, as the buttons show only icons.
   */
  deleteLabel: string;
  editLabel: string;
  onDelete: () => void;
  onEdit: () => void;
}

/** What can be done with a card of the variants, in round buttons at its end. */
export function CardActions({deleteLabel, editLabel, onDelete, onEdit}: CardActionsProps) {
  const {colors, spacing} = useTheme().theme;
  const {danger_500} = colors.semantic.danger;

  return (
    <View style={{flexDirection: 'row', gap: spacing.xs}}>
      <RoundedButton
        icon="trash"
        iconSize={ICON_SIZE}
        iconColor={danger_500}
        borderColor={danger_500}
        size={BUTTON_SIZE}
        accessibilityLabel={deleteLabel}
        onPress={onDelete}
      />
      <RoundedButton
        icon="edit"
        iconSize={ICON_SIZE}
        iconColor={colors.neutrals.gray_900}
        size={BUTTON_SIZE}
        accessibilityLabel={editLabel}
        onPress={onEdit}
      />
    </View>
  );
}

/**
 * The component above can use these constants because it reads them when it renders, after the
 * module has run. This size is passed on unscaled, while the icon's goes through `resPx`.
 */
export const BUTTON_SIZE = 40;
export const ICON_SIZE = resPx(20);
