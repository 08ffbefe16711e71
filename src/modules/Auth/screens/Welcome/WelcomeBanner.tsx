import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Image, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {WelcomeBannerType} from '@/modules/Auth/types';

const BANNERS: Record<
  WelcomeBannerType,
  {texts: 'default' | 'extraIncome' | 'b2b' | 'pos'; image: ImageSourcePropType}
> = {
  [WelcomeBannerType.DEFAULT]: {texts: 'default', image: require('./banners/default.png')},
  [WelcomeBannerType.EXTRA_INCOME]: {texts: 'extraIncome', image: require('./banners/extraIncome.png')},
  [WelcomeBannerType.B2B]: {texts: 'b2b', image: require('./banners/b2b.png')},
  [WelcomeBannerType.POS]: {texts: 'pos', image: require('./banners/pos.png')},
};

const isBannerType = (type?: string): type is WelcomeBannerType => type !== undefined && Object.hasOwn(BANNERS, type);

/** What the welcome screen promises: the campaign that brought somebody here names it. */
export function WelcomeBanner({welcomeBanner}: {welcomeBanner?: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.welcome.banners'});
  const {texts, image} = BANNERS[isBannerType(welcomeBanner) ? welcomeBanner : 'default'];

  return <CarouselWelcomeSlide title={t(`${texts}.title`)} subTitle={t(`${texts}.description`)} imgSource={image} />;
}

interface CarouselWelcomeSlideProps {
  title: string;
  subTitle: string;
  imgSource: ImageSourcePropType;
  testID?: string;
}

function CarouselWelcomeSlide({title, subTitle, imgSource, testID = 'default-slide'}: CarouselWelcomeSlideProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.slide} testID={testID}>
      <View style={style.picture}>
        <Image source={imgSource} style={style.image} resizeMode="contain" testID="slide-image" />
      </View>
      <View style={style.edge} />
      <View style={style.titleBox}>
        <Typography role="heading" variant="l" fontWeight="800" allowFontScaling={false} textStyle={style.text}>
          {title}
        </Typography>
      </View>
      <Typography textStyle={style.text}>{subTitle}</Typography>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    slide: {flex: 1, backgroundColor: colors.neutrals.white},
    picture: {flex: 1, backgroundColor: colors.primary.primary_200},
    image: {width: '100%', height: '100%'},
    edge: {
      height: resPx(16),
      marginTop: -resPx(16),
      borderTopLeftRadius: spacing.l,
      borderTopRightRadius: spacing.l,
      backgroundColor: colors.neutrals.white,
    },
    titleBox: {minHeight: resPx(44), justifyContent: 'center', paddingVertical: spacing.xxs},
    text: {textAlign: 'center', paddingHorizontal: spacing.m},
  });
