import {RadioButton, resPx, useTheme, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {createElement} from 'react';
import {StyleSheet, View} from 'react-native';
import type {StoreType} from '@/modules/core/stores/storeTypeDtoToStoreType';
import {getIconByTypeKey} from './getIconByTypeKey';

interface StoreTypeRowProps {
  storeType: StoreType;
  isChosen: boolean;
  onPress: () => void;
}

export function StoreTypeRow({storeType, isChosen, onPress}: StoreTypeRowProps) {
  const {colors, typographies} = useTheme().theme;
  const edge = typographies.l.fontSize * 1.4;
  const {style} = useThemedStyleAdapter(createStyles, {edge});

  return (
    <View style={style.row}>
      <View pointerEvents="none" style={style.icon}>
        {createElement(getIconByTypeKey(storeType.typeKey), {
          width: edge,
          height: edge,
          color: colors.secondary.secondary_400,
        })}
      </View>
      <RadioButton
        text={storeType.description}
        selected={!isChosen}
        customMainContainer={style.choice}
        customRadioButtonIcon={style.mark}
        customTextContainer={style.name}
        onPressRadioButton={onPress}
      />
    </View>
  );
}

const createStyles = ({colors, spacing, edge}: TallimoTheme & {edge: number}) =>
  StyleSheet.create({
    row: {justifyContent: 'center', borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.neutrals.gray_400},
    icon: {position: 'absolute'},
    // The whole row can be pressed, so the icon lies over its start and the mark comes last.
    choice: {
      flexDirection: 'row-reverse',
      gap: spacing.s,
      minHeight: resPx(52),
      paddingVertical: spacing.xs,
      paddingLeft: edge + spacing.s,
      // The list would cut a ring around a row.
      outlineOffset: -3,
    },
    mark: {marginRight: 0},
    name: {flex: 1},
  });
