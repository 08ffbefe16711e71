/*
 * Draws the survey form: a score, a comment for scores below the best, and a button that sends
 * both. Score and comment live here, while useSendScore does the sending and reports its progress
 * and failure. Once it has sent them, it calls handleClose, the same function that the close
 * button uses. On mounting, the form also calls npsFlagOff and ignores a failure, so that the user
 * can still answer.
 */
import {
  InputV2,
  PrimaryButton,
  resPx,
  SpokenText,
  Typography,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Image, Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {CloseIcon} from '@/modules/core/design/CloseIcon';
import {useFieldInView} from '@/modules/core/design/keyboard/useFieldInView';
import {useIconLabels} from '@/modules/core/design/useIconLabels';
import {npsFlagOff} from './npsRepository';
import {ScoreButtons} from './ScoreButtons';
import {useSendScore} from './useSendScore';

/**
 * Scores below this one bring up the comment field: 4 shows it, 5 doesn't.
 */
const BEST_SCORE = 5;
/**
 * The input takes no more characters than this, so there is no message for a comment that is too
 * long.
 */
const LONGEST_COMMENT = 300;

/** How likely the user is to recommend the app, and why not more. */
export function Nps({handleClose}: {handleClose: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.rating'});
  const {close} = useIconLabels();
  const {style} = useThemedStyleAdapter(createStyles);
  const fieldInView = useFieldInView();
  // Undefined means that nothing is chosen yet and keeps the button disabled. The checks compare
  // with undefined rather than test for a truthy value, so a 0 would count as a choice.
  const [score, setScore] = useState<number>();
  // Kept here and not in the input, so the text survives when the field disappears: going from 3
  // to 5 and back to 3 shows it again.
  const [comment, setComment] = useState('');
  // The form closes only through onSent. After a failure it stays open with its score and comment,
  // and the button can be pressed again.
  const {sendScore, isSending, hasFailed} = useSendScore({onSent: handleClose});

  // Shown is enough: nobody is asked the same twice.
  useEffect(() => void npsFlagOff().catch(() => {}), []);

  // With "handled", a tap on a score or on the button works at once while the keyboard is open;
  // otherwise the first tap would only close the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" {...fieldInView} contentContainerStyle={style.content}>
      <Pressable role="button" aria-label={close} style={style.close} onPress={handleClose} testID="close-button-nps">
        <CloseIcon />
      </Pressable>
      <Image source={require('../../../../../assets/home/ratings.png')} alt="" style={style.picture} />
      <Typography role="heading" fontWeight="800" textStyle={style.question}>
        {t('title')}
      </Typography>

      <View style={style.scores}>
        <ScoreButtons score={score} onChoose={setScore} />
        <View style={style.ends}>
          <Typography variant="xs">{t('left')}</Typography>
          <Typography variant="xs">{t('right')}</Typography>
        </View>
      </View>

      {score !== undefined && score < BEST_SCORE && (
        <InputV2
          label={t('motivation')}
          placeholder="(Opcional)"
          multiline
          clearTextOnFocus={false}
          textAlignVertical="top"
          heightInput={88}
          maxLength={LONGEST_COMMENT}
          value={comment}
          onChangeText={setComment}
        />
      )}
      {hasFailed && (
        <SpokenText isUrgent variant="s" textStyle={style.error}>
          {t('error')}
        </SpokenText>
      )}
      <PrimaryButton
        text={isSending ? t('loading') : t('send')}
        state={isSending ? 'LOADING' : 'DEFAULT'}
        disabled={score === undefined || isSending}
        onPress={() => score !== undefined && sendScore({score, comment})}
        testID="button-nps"
      />
    </ScrollView>
  );
}

/**
 * The gap of the content spaces its children, so the comment field and the error need no margins
 * of their own and leave no hole when they are absent.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {gap: spacing.m, paddingHorizontal: spacing.m},
    close: {...touchTarget(resPx(18)), alignSelf: 'flex-end'},
    picture: {alignSelf: 'center', width: resPx(80), height: resPx(80)},
    question: {textAlign: 'center'},
    scores: {gap: spacing.xs},
    ends: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m},
    error: {color: colors.semantic.danger.danger_500},
  });
