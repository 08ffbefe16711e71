/*
 * Draws a contact as a row: a round badge with initials, the name above the phone, and an arrow or
 * the caller's own content at the end. The card is built once and then returned bare or wrapped in
 * a button, depending on whether there is something to press.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {getInitials} from '@/modules/Contact/utils/getInitials';
import {Card} from '@/modules/core/design/Card';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';

interface ContactListCardProps {
  /**
   * A null or missing phone leaves the second line without text, while the name still shows.
   */
  item: {name: string; phone?: string | null};
  onPress?: () => void;
  /** Stands at the end of the row, in place of the arrow. */
  children?: ReactNode;
}

/** A client, a supplier or somebody from the phone's contacts, as a row of a list. */
export function ContactListCard({item: {name, phone}, onPress, children}: ContactListCardProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // Only null or undefined `children` bring the arrow back. Passing `false` leaves the end of the
  // row empty.
  const card = (
    <Card style={style.card}>
      <View style={style.badge} aria-hidden>
        <Typography variant="xs" fontWeight="800">
          {getInitials(name)}
        </Typography>
      </View>
      <View style={style.texts}>
        <Typography variant="s" fontWeight="800" numberOfLines={1}>
          {name}
        </Typography>
        <Typography variant="s" numberOfLines={1} textStyle={style.phone}>
          {phone}
        </Typography>
      </View>
      {children ?? <AppIcon name="arrowRight" size={resPx(24)} />}
    </Card>
  );

  // Without a handler the row has no button role and doesn't dim under a finger.
  if (!onPress) return card;
  return (
    <Pressable role="button" onPress={onPress} style={({pressed}) => pressed && style.pressed}>
      {card}
    </Pressable>
  );
}

/**
 * The badge is a circle because its radius, 16, is half its side of 32. `texts` takes the width
 * that is left, so a long name is cut to one line and doesn't push the arrow out.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {flexDirection: 'row', alignItems: 'center', gap: spacing.s},
    pressed: {opacity: 0.6},
    badge: {
      width: resPx(32),
      height: resPx(32),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(16),
      backgroundColor: colors.neutrals.gray_400,
    },
    texts: {flex: 1},
    phone: {color: colors.neutrals.gray_800},
  });
