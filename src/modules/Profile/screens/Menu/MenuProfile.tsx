import {Typography} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import {IconButtonIcons} from '@/modules/core/design/legacy/icons/IconButtonIcons';
import {pascalCase} from './pascalCase';

export interface ProfileHeader {
  firstName?: string | null;
  lastName?: string | null;
  phone?: string | null;
  imageUrl?: string | null;
}

interface MenuProfileProps extends ProfileHeader {
  onPress: () => void;
}

/** Who is signed in. A press opens their data. */
export function MenuProfile({firstName, lastName, phone, imageUrl, onPress}: MenuProfileProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'menu.profile'});
  const name = `${pascalCase(firstName)} ${pascalCase(lastName)}`;

  return (
    <Pressable
      role="button"
      accessibilityLabel={[name.trim(), phone, t('editProfile')].filter(Boolean).join(', ')}
      testID={`profile-${firstName ?? ''}`}
      style={({pressed}) => [MenuProfileStyles.card, pressed && MenuProfileStyles.pressed]}
      onPress={onPress}
    >
      <View style={MenuProfileStyles.slot}>
        {imageUrl ? (
          <AppImage
            source={{uri: imageUrl}}
            style={MenuProfileStyles.picture}
            testID={`profile-image-${firstName ?? ''}`}
          />
        ) : (
          <IconButtonIcons.TallimoPink width={HEIGHT.xxl} height={HEIGHT.xxl} />
        )}
      </View>
      <View style={MenuProfileStyles.texts}>
        <Typography fontWeight="800" numberOfLines={2}>
          {name}
        </Typography>
        {phone ? (
          <Typography variant="s" color={PALETTE.blueGray}>
            {phone}
          </Typography>
        ) : null}
      </View>
      <View testID={`edit-profile-${firstName ?? ''}`}>
        <IconButtonIcons.Chevron width={20} height={20} color={PALETTE.secondary} />
      </View>
    </Pressable>
  );
}

const {BORDER_RADIUS, HEIGHT, PALETTE} = TallimoTheme;

const MenuProfileStyles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 2,
    borderRadius: BORDER_RADIUS.md,
    borderColor: PALETTE.neutrals.neutralsGray300,
    backgroundColor: PALETTE.white,
    boxShadow: '0 1px 3px rgba(26, 39, 50, 0.15)',
  },
  pressed: {opacity: 0.5},
  slot: {width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center'},
  picture: {width: 48, height: 48, borderRadius: 24, borderWidth: 2, borderColor: PALETTE.white},
  texts: {flex: 1},
});
