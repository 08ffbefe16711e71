import type {StackScreenProps} from '@react-navigation/stack';
import {Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet} from 'react-native';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {HelpList} from '../components/HelpList';
import {HelpPage} from '../components/HelpPage';
import {EVENTS} from '../events';
import {useListFaqsCategory} from '../hooks/useHelpList';
import {useSelectTranslations} from '../hooks/useSelectTranslations';
import {HELP_ROUTES, type HelpParamList} from '../routes';
import type {HelpFaq} from '../services/helpService';

/** The questions of a category. */
export function HelpFaqsPage({route, navigation}: StackScreenProps<HelpParamList, 'QUESTIONS_CATEGORY'>) {
  const {T} = useSelectTranslations();
  const {style} = useThemedStyleAdapter(createStyles);
  const {idCategory, title: categoryName} = route.params;
  const list = useListFaqsCategory(idCategory);

  const openQuestion = ({title, answer, list, video, amplitudeEvent}: HelpFaq) => {
    NewGlobalEvent({
      AmplitudeEvents: [{eventName: EVENTS.AMPLITUDE.APP_HELP_CENTER_ARTICLE, args: {article: amplitudeEvent}}],
    });
    navigation.navigate(HELP_ROUTES.QUESTIONS_DETAILS, {title, answer, list, video});
  };

  return (
    <HelpPage>
      <Typography role="heading" variant="l" fontWeight="800">
        {`${T.listFaqsCategory.title} ${categoryName}`}
      </Typography>
      <HelpList list={list}>
        {(questions) =>
          questions.map((question) => (
            <Pressable key={question.id} role="button" style={style.row} onPress={() => openQuestion(question)}>
              <Typography textStyle={style.title}>{question.title}</Typography>
              <Icon name="ChevronRightIcon" fill={style.icon.color} width={resPx(10)} height={resPx(16)} />
            </Pressable>
          ))
        }
      </HelpList>
    </HelpPage>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.m,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
    },
    title: {flex: 1},
    icon: {color: colors.neutrals.gray_700},
  });
