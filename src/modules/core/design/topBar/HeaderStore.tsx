import {useNavigation} from '@react-navigation/native';
import {Icon, resPx, Typography, useTheme, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {SMALLEST_TARGET, touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet} from 'react-native';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {useGetUserRole} from './useGetUserRole';

/** The store's name, which opens the list of stores, and what the user is there. */
export function HeaderStore() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.core'});
  const navigation = useNavigation();
  const {store, storeType} = useStartingSession();
  const {role} = useGetUserRole();
  const {colors} = useTheme().theme;
  const {style} = useThemedStyleAdapter(createStyles);

  const roleLine =
    storeType?.name === 'Personal'
      ? t('editStore.headerPersonalEditStore')
      : role && t(`config.roles.${role.name}`, {defaultValue: ''});

  return (
    <>
      <Pressable role="button" style={style.store} onPress={() => navigation.navigate('StoreSelectModal')}>
        <Typography fontWeight="800" numberOfLines={1} textStyle={style.name}>
          {store?.name}
        </Typography>
        <Icon
          name="ChevronDownIcon"
          width={resPx(12)}
          height={resPx(12)}
          fill={colors.neutrals.gray_900}
          style={style.arrow}
        />
      </Pressable>
      <Typography variant="xs" numberOfLines={1} textStyle={style.role}>
        {roleLine}
      </Typography>
    </>
  );
}

const createStyles = ({spacing, typographies}: TallimoTheme) =>
  StyleSheet.create({
    store: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      maxWidth: '100%',
      gap: spacing.xxs,
      ...touchTarget(SMALLEST_TARGET, typographies.m.lineHeight),
      // Room for a ring between the edge of the window and the role.
      outlineOffset: -8,
      boxSizing: 'content-box',
      paddingHorizontal: 12,
      marginHorizontal: -12,
    },
    name: {flexShrink: 1},
    arrow: {flexShrink: 0},
    // It lies on the lower edge of what can be pressed.
    role: {pointerEvents: 'none'},
  });
