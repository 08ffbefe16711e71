import {resPx, Typography, useTheme} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useTranslation} from 'react-i18next';
import {Pressable, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useToast} from '@/modules/core/toast/useToast';
import {clipboard} from '@/platform/clipboard';

const ICON_SIZE = resPx(20);

/** What the product is, to read out or paste to a customer. */
export function ProductDescription({description}: {description: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.updateStock'});
  const {spacing, colors} = useTheme().theme;
  const {showToast} = useToast();

  const copy = () =>
    clipboard.setText(description).then(
      () => showToast({title: t('copyDescriptionSuccess')}),
      // A browser may forbid it, and then the text can still be selected.
      () => {},
    );

  return (
    <View style={{flexDirection: 'row', gap: spacing.xs, paddingHorizontal: spacing.m}}>
      <Typography selectable variant="s" numberOfLines={10} color={colors.neutrals.gray_800} textStyle={{flex: 1}}>
        {description}
      </Typography>
      <Pressable
        role="button"
        accessibilityLabel={t('copyDescription')}
        onPress={copy}
        style={[touchTarget(ICON_SIZE), {alignSelf: 'flex-start'}]}
      >
        <AppIcon name="copy" size={ICON_SIZE} />
      </Pressable>
    </View>
  );
}
