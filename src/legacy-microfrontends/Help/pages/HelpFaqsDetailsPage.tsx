import type {StackScreenProps} from '@react-navigation/stack';
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {HelpPage} from '../components/HelpPage';
import {Lines} from '../components/Lines';
import {Video} from '../components/Video';
import type {HelpParamList} from '../routes';

/** A question with its answer. */
export function HelpFaqsDetailsPage({route}: StackScreenProps<HelpParamList, 'QUESTIONS_DETAILS'>) {
  const {title, answer, list, video} = route.params;
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <HelpPage>
      <View style={style.card}>
        {title ? (
          <Typography role="heading" variant="l" fontWeight="800">
            {title}
          </Typography>
        ) : null}
        <Lines lines={answer} />
        {video ? <Video title={title} video={video} /> : null}
      </View>
      {list.length > 0 && (
        <View style={style.card}>
          <Lines lines={list} />
        </View>
      )}
    </HelpPage>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {gap: spacing.s, padding: spacing.m, borderRadius: corners.l, backgroundColor: colors.neutrals.white},
  });
