import {Tag, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {TagColorValue} from 'native-ui-kit/tags/Tag';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useDisabledAction} from '@/modules/HomeV2/sections/useDisabledAction';
import {SuggestedIcon} from './SuggestedIcon';
import {useSuggestionsHandler, type Suggestion} from './useSuggestionsHandler';

interface SuggestedCardProps {
  data: Suggestion & {title?: string; tagLabel?: string; tagColor?: TagColorValue};
  offlineSupport?: boolean;
}

export function SuggestedCard({data, offlineSupport}: SuggestedCardProps) {
  const {key, title, tagLabel, tagColor = 'info'} = data;
  const {disabled} = useDisabledAction({actionIdentifier: key, offlineSupport});
  const {onPressCard} = useSuggestionsHandler(data);
  const {style} = useThemedStyleAdapter(SuggestedCardStyles, {disabled});

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[title, tagLabel].filter(Boolean).join(', ')}
      disabled={disabled}
      style={style.card}
      onPress={onPressCard}
    >
      <View style={style.picture}>
        <SuggestedIcon name={key} disabled={disabled} />
        {Boolean(tagLabel) && (
          <View style={style.tag}>
            <Tag label={tagLabel} color={tagColor} />
          </View>
        )}
      </View>
      <Typography variant="s" numberOfLines={2} textStyle={style.title}>
        {title}
      </Typography>
    </TouchableOpacity>
  );
}

const SuggestedCardStyles = ({colors, spacing, disabled}: TallimoTheme & {disabled: boolean}) =>
  StyleSheet.create({
    card: {width: '33.3%', alignItems: 'center', gap: spacing.xxxs, paddingHorizontal: spacing.xxxs},
    picture: {alignItems: 'center'},
    tag: {position: 'absolute', bottom: 0, maxWidth: '100%'},
    title: {textAlign: 'center', ...(disabled && {color: colors.neutrals.gray_600})},
  });
