import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';

interface ContactDetailFooterProps {
  contactTypeId: number;
  onEdit: () => void;
  onDelete: () => void;
}

export function ContactDetailFooter({contactTypeId, onEdit, onDelete}: ContactDetailFooterProps) {
  const {t} = useContactTexts(contactTypeId);
  const {style} = useThemedStyleAdapter(createStyles);
  const {color, backgroundColor} = style.danger;

  return (
    <View style={style.row}>
      <RoundedButton icon="edit" iconColor={style.edit.color} label={t('contactDetail.footer.edit')} onPress={onEdit} />
      <RoundedButton
        icon="trash"
        iconColor={color}
        bgColor={backgroundColor}
        borderColor={color}
        label={t('contactDetail.footer.delete')}
        textStyle={{color}}
        onPress={onDelete}
      />
    </View>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', justifyContent: 'space-evenly'},
    edit: {color: colors.neutrals.gray_800},
    danger: {
      color: colors.semantic.danger.danger_500,
      backgroundColor: colors.semantic.danger.danger_100,
    },
  });
