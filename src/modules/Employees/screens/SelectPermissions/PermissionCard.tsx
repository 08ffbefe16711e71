import {CheckBoxV2, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {CollapseCard} from '@/modules/core/design/CollapseCard';
import type {PermissionSection} from '@/modules/Employees/types';
import type {usePermissionsForm} from './usePermissionsForm';

type PermissionsForm = ReturnType<typeof usePermissionsForm>;

interface PermissionCardProps {
  section: PermissionSection;
  selection: PermissionsForm['permissions'];
  onOption: PermissionsForm['handleCheckOption'];
  onSection: PermissionsForm['handleToggleSection'];
}

/** One group of rights, which can be ticked together. */
export function PermissionCard({section, selection, onOption, onSection}: PermissionCardProps) {
  const {t} = useTranslation();
  const {style} = useThemedStyleAdapter(createStyles);
  const {editionEnable, open, permissions} = section;
  const isAllSelected = permissions.every(({id}) => selection[id]);
  const getLabel = (id: string) => t(`permissions.labels.${id}`, {defaultValue: ''});

  return (
    <CollapseCard
      open={open}
      disabled={!editionEnable}
      label={getLabel(section.id)}
      header={
        <View style={style.header}>
          <CheckBoxV2
            accessibilityLabel={getLabel(section.id)}
            checked={!editionEnable || isAllSelected}
            disabled={!editionEnable}
            checkBoxStyle={[style.checkBox, !editionEnable && style.locked]}
            onPress={onSection(permissions, isAllSelected)}
          />
          <Typography fontWeight="800" textStyle={style.label}>
            {getLabel(section.id)}
          </Typography>
        </View>
      }
    >
      {permissions.map(({id}) => (
        // The check box speaks for the row, so that readers and the tab key meet one control.
        <Pressable key={id} accessible={false} tabIndex={-1} style={style.row} onPress={onOption(id)}>
          <CheckBoxV2
            accessibilityLabel={getLabel(id)}
            checked={selection[id]}
            checkBoxStyle={style.checkBox}
            onPress={onOption(id)}
          />
          <Typography textStyle={style.label}>{getLabel(id)}</Typography>
        </Pressable>
      ))}
    </CollapseCard>
  );
}

function createStyles({colors, spacing}: TallimoTheme) {
  const {gray_500} = colors.neutrals;

  return StyleSheet.create({
    header: {flexDirection: 'row', alignItems: 'center'},
    row: {flexDirection: 'row', alignItems: 'center', paddingTop: spacing.s},
    label: {flexShrink: 1},
    checkBox: {marginTop: 0},
    locked: {borderColor: gray_500, backgroundColor: gray_500},
  });
}
