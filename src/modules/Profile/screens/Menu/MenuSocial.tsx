import {Typography} from 'native-ui-kit';
import {drawIcon} from 'native-ui-kit/icons/drawIcon';
import type {ReactElement} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import {IconButtonIcons} from '@/modules/core/design/legacy/icons/IconButtonIcons';
import {links} from '@/platform/links';
import {pressOptionEvent} from './pressOptionEvent';

const Instagram = drawIcon(
  'M7 2h10a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5zM8 12a4 4 0 1 0 8 0 4 4 0 1 0-8 0M17.5 6.5h.01',
);
const Youtube = drawIcon('M5 5h14a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3zM10 9v6l5-3z');

interface SocialLink {
  name: string;
  link: string;
  icon: ReactElement;
}

const socialLinks = (addresses: Record<'facebook' | 'instagram' | 'youtube', string>): SocialLink[] => [
  {name: 'Facebook', link: addresses.facebook, icon: <IconButtonIcons.Facebook />},
  {name: 'Instagram', link: addresses.instagram, icon: <Instagram />},
  {name: 'Youtube', link: addresses.youtube, icon: <Youtube />},
];

/** The ways to our pages on social networks. */
export function MenuSocial() {
  const {t} = useTranslation('translation', {keyPrefix: 'menu'});
  const entries = socialLinks({
    facebook: t('links.facebook'),
    instagram: t('links.instagram'),
    youtube: t('links.youtube'),
  });

  const open = ({name, link}: SocialLink) => {
    pressOptionEvent(name);
    links.open(link).catch(() => {});
  };

  return (
    <View style={styles.block}>
      <Typography fontWeight="800" textStyle={styles.title}>
        {t('socialMedia.title')}
      </Typography>
      <View style={styles.row}>
        {entries.map((entry) => (
          <Pressable
            key={entry.name}
            role="link"
            accessibilityLabel={entry.name}
            style={({pressed}) => [styles.entry, pressed && styles.pressed]}
            onPress={() => open(entry)}
          >
            {entry.icon}
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {minHeight: 100, alignItems: 'center'},
  title: {marginVertical: 25, textAlign: 'center'},
  row: {flexDirection: 'row', justifyContent: 'center'},
  entry: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 10,
    borderRadius: 8,
    backgroundColor: TallimoTheme.PALETTE.white,
  },
  pressed: {opacity: 0.5},
});
