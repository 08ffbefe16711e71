import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';

export const TESTIMONIAL_CARD_WIDTH = resPx(316);
const TESTIMONIAL_CARD_HEIGHT = resPx(192);
export const TESTIMONIAL_CARD_SPACING = resPx(12);

interface TestimonialCardProps {
  id: string;
  author: string;
  text: string;
  stars: number;
}

export function TestimonialCard({id, author, text, stars}: TestimonialCardProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.card}>
      <View style={style.header}>
        <Typography fontWeight="800" numberOfLines={1} textStyle={style.author}>
          {author}
        </Typography>
        <AppImage
          source={require('@/modules/Onboarding/pictures/quotationMark.png')}
          width={resPx(24)}
          height={resPx(24)}
          testID="quotation-mark"
        />
      </View>
      <View style={style.stars} testID={`star-icon-${id}`}>
        {Array.from({length: stars}, (_, index) => (
          <AppImage
            key={index}
            source={require('@/modules/Onboarding/pictures/star.png')}
            width={resPx(24)}
            height={resPx(24)}
          />
        ))}
      </View>
      <Typography variant="s">{text}</Typography>
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {
      width: TESTIMONIAL_CARD_WIDTH,
      height: TESTIMONIAL_CARD_HEIGHT,
      gap: spacing.s,
      padding: spacing.m,
      borderRadius: corners.xl,
      backgroundColor: colors.primary.primary_100,
    },
    header: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    author: {flex: 1},
    stars: {flexDirection: 'row', gap: spacing.xxxs},
  });
