import {Typography, useTheme} from 'native-ui-kit';
import {View} from 'react-native';

interface ContactInfoProps {
  name: string;
  phone?: string | null;
}

export function ContactInfo({name, phone}: ContactInfoProps) {
  const {colors} = useTheme().theme;

  return (
    <View>
      <Typography role="heading" fontWeight="800">
        {name}
      </Typography>
      {phone ? (
        <Typography variant="s" color={colors.neutrals.gray_800}>
          {phone}
        </Typography>
      ) : null}
    </View>
  );
}
