/*
 * Shows initials beside the contact's name and number, each on one line. Empty values are dropped:
 * a contact without a phone gets just the name.
 */
import {Avatar, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {getInitials} from '@/modules/Contact/utils/getInitials';

/** To whom the reminder goes. */
export function ContactInfo({contactName, contactNumber}: {contactName: string; contactNumber: string}) {
  const {style} = useThemedStyleAdapter(createStyles);
  // An empty result leaves the avatar out, so no blank circle is drawn.
  const initials = getInitials(contactName);

  return (
    <View style={style.row}>
      {initials !== '' && (
        <Avatar text={initials} width={resPx(48)} height={resPx(48)} backgroundColor={style.avatar.backgroundColor} />
      )}
      <View style={style.lines}>
        {[contactName, contactNumber].filter(Boolean).map((line) => (
          <Typography key={line} variant="s" numberOfLines={1} textStyle={style.line}>
            {line}
          </Typography>
        ))}
      </View>
    </View>
  );
}

/**
 * The avatar entry exists to carry a theme colour, which is read back and passed as a prop.
 * flexShrink lets a long name be cut off beside the avatar and not push past the row.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s},
    avatar: {backgroundColor: colors.primary.primary_400},
    lines: {flexShrink: 1},
    line: {color: colors.neutrals.gray_800},
  });
