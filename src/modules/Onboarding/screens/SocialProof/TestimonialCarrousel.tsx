import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {TESTIMONIAL_CARD_SPACING, TESTIMONIAL_CARD_WIDTH, TestimonialCard} from './TestimonialCard';
import {useAutoPlay} from './useAutoPlay';

const STEP = TESTIMONIAL_CARD_WIDTH + TESTIMONIAL_CARD_SPACING;

/** What customers say, one after the other and round again. */
export function TestimonialCarrousel() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.socialProof'});
  const {style} = useThemedStyleAdapter(createStyles);
  const testimonials = t('testimonials', {returnObjects: true});
  const scrollProps = useAutoPlay({step: STEP, count: testimonials.length});

  const renderRound = (isRepetition: boolean) => (
    <View aria-hidden={isRepetition} style={style.round}>
      {testimonials.map(({author, text}, index) => (
        <TestimonialCard key={index} id={`${author}-${index}`} author={author} text={text} stars={5} />
      ))}
    </View>
  );

  return (
    <ScrollView
      {...scrollProps}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={style.strip}
      contentContainerStyle={style.content}
    >
      {renderRound(false)}
      {renderRound(true)}
    </ScrollView>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    // From edge to edge of the screen.
    strip: {flexGrow: 0, marginHorizontal: -spacing.m, outlineOffset: -3},
    content: {paddingLeft: spacing.m},
    round: {flexDirection: 'row', gap: TESTIMONIAL_CARD_SPACING, paddingRight: TESTIMONIAL_CARD_SPACING},
  });
