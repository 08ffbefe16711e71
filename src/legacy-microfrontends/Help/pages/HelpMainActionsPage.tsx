import type {StackScreenProps} from '@react-navigation/stack';
import {Icon, resPx, Typography, useThemedStyleAdapter, type IconName, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View} from 'react-native';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {HelpPage} from '../components/HelpPage';
import {useSelectTranslations} from '../hooks/useSelectTranslations';
import {useWhatsAppButton} from '../hooks/useWhatsAppButton';
import {HELP_ROUTES, type HelpParamList} from '../routes';

/** Where help begins: with the frequent questions or in a chat. */
export function HelpMainActionsPage({navigation}: StackScreenProps<HelpParamList, 'MAIN_ACTIONS'>) {
  const {title, subTitle, fapsCard, callCenterCard} = useSelectTranslations().T.mainActions;
  const {onClickWhatsappButton} = useWhatsAppButton();
  const {style} = useThemedStyleAdapter(createStyles);

  const openQuestions = () => {
    NewGlobalEvent({AmplitudeEvents: [{eventName: 'help_faps_button_started'}]});
    navigation.navigate(HELP_ROUTES.MAIN_ROUTE);
  };

  return (
    <HelpPage hasChatButton={false}>
      <Typography role="heading" variant="l" fontWeight="800">
        {title}
      </Typography>
      <Typography variant="s" color={style.quiet.color}>
        {subTitle}
      </Typography>
      <ItemCard {...fapsCard} icon="DocumentIcon" onPress={openQuestions} />
      <ItemCard {...callCenterCard} icon="SmsIcon" onPress={onClickWhatsappButton} />
    </HelpPage>
  );
}

interface ItemCardProps {
  title: string;
  description: string;
  icon: IconName;
  onPress: () => void;
}

function ItemCard({title, description, icon, onPress}: ItemCardProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pressable role="button" style={style.card} onPress={onPress}>
      <View style={style.disc}>
        <Icon name={icon} fill={style.icon.color} width={resPx(28)} height={resPx(28)} />
      </View>
      <View style={style.texts}>
        <Typography fontWeight="800">{title}</Typography>
        <Typography variant="s" color={style.quiet.color}>
          {description}
        </Typography>
      </View>
      <Icon name="ChevronRightIcon" fill={style.icon.color} width={resPx(10)} height={resPx(16)} />
    </Pressable>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    quiet: {color: colors.neutrals.gray_800},
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.m,
      marginTop: spacing.xxxs,
      padding: spacing.m,
      borderWidth: 2,
      borderColor: colors.neutrals.gray_500,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
    },
    disc: {
      width: resPx(56),
      height: resPx(56),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(28),
      backgroundColor: colors.primary.primary_100,
    },
    icon: {color: colors.neutrals.gray_900},
    texts: {flex: 1, gap: resPx(2)},
  });
