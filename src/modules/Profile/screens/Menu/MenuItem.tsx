import {Typography} from 'native-ui-kit';
import {Pressable, StyleSheet} from 'react-native';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import type {MenuOption} from './useMenuContent';

interface MenuItemProps extends Pick<MenuOption, 'id' | 'icon' | 'title'> {
  onPress: () => void;
}

export function MenuItem({id, icon, title, onPress}: MenuItemProps) {
  return (
    <Pressable
      role="button"
      testID={`item-${title}-${id}`}
      style={({pressed}) => [MenuItemStyles.card, pressed && MenuItemStyles.pressed]}
      onPress={onPress}
    >
      {icon}
      <Typography textStyle={MenuItemStyles.title}>{title}</Typography>
    </Pressable>
  );
}

const {BORDER_RADIUS, PALETTE} = TallimoTheme;

const MenuItemStyles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 2,
    borderRadius: BORDER_RADIUS.md,
    borderColor: PALETTE.neutrals.neutralsGray300,
    backgroundColor: PALETTE.white,
  },
  pressed: {opacity: 0.5},
  title: {flex: 1},
});
