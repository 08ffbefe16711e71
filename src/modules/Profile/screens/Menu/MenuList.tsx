import {ScrollView, StyleSheet, View} from 'react-native';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import {MenuBottom} from './MenuBottom';
import {MenuItem} from './MenuItem';
import {MenuProfile, type ProfileHeader} from './MenuProfile';
import {MenuSocial} from './MenuSocial';
import type {MenuElement} from './useMenuContent';
import {useMenuEvents} from './useMenuEvents';
import {WhatsappButton} from './WhatsappButton';

interface MenuListProps extends ProfileHeader {
  menuData: MenuElement[];
  testID?: string;
}

export function MenuList({menuData, testID = 'menu-list', ...profile}: MenuListProps) {
  const events = useMenuEvents();

  return (
    <View style={MenuListStyles.screen}>
      <ScrollView testID={testID} contentContainerStyle={MenuListStyles.content}>
        <View style={MenuListStyles.profile}>
          <MenuProfile {...profile} onPress={events.editProfileEvent} />
        </View>
        {menuData.map((element) =>
          'render' in element ? (
            <View key={element.id}>{element.render()}</View>
          ) : (
            <View key={element.id} testID={`list-item-#${element.id}`} style={MenuListStyles.item}>
              <MenuItem {...element} onPress={events[element.event]} />
            </View>
          ),
        )}
        <MenuSocial />
        <MenuBottom onLogout={events.logout} />
      </ScrollView>
      <WhatsappButton fromMenu />
    </View>
  );
}

const {HEIGHT, PALETTE} = TallimoTheme;

const MenuListStyles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: PALETTE.neutrals.neutralsGray200},
  content: {flexGrow: 1, paddingHorizontal: 16, paddingTop: 24},
  profile: {minHeight: HEIGHT.l * 2.9, marginBottom: 16},
  item: {minHeight: HEIGHT.l * 2, marginBottom: 8},
});
