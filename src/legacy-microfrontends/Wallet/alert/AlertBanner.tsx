/*
 * Draws a coloured message bar with an icon across the top of the wallet and hands its text to
 * useAnnouncement as urgent. The alert type selects both the icon and the colours. The bar lies
 * outside the normal layout, so it moves nothing by itself; onLayout tells the parent its height.
 */
import {FontTypes, type TallimoTheme} from 'native-ui-kit';
import {useAnnouncement} from 'native-ui-kit/typography/useAnnouncement';
import {View, type ViewProps} from 'react-native';
import {isNameIn} from '../components/foundations/serverValues';
import {Text} from '../components/foundations/Text';
import {CloseCircleIcon, VerificationMark, WarningIcon} from '../components/icons/messageIcons';
import {createStylesMapper} from '../utils/createStylesMapper';
import {styled} from '../utils/styled';
import {useTopInset} from '../utils/useTopInset';

/**
 * These keys also form AlertType and serve as the run-time check, so a new type needs an entry
 * here and one in mapColors.
 */
const ICON_BY_ALERT_TYPE = {danger: CloseCircleIcon, success: VerificationMark, warning: WarningIcon};
type AlertType = keyof typeof ICON_BY_ALERT_TYPE;

export interface GlobalAlertOptions {
  type?: AlertType;
  message?: string;
  /** Milliseconds until it goes by itself. */
  duration?: number;
}

const mapColors = createStylesMapper(({colors: {semantic}}) => {
  const {danger, success, warning} = semantic;
  return {
    danger: {icon: danger.danger_500, text: danger.danger_900, background: danger.danger_100},
    success: {icon: success.success_500, text: success.success_900, background: success.success_100},
    warning: {icon: warning.warning_500, text: warning.warning_900, background: warning.warning_100},
  };
});

type AlertBannerProps = GlobalAlertOptions & Pick<ViewProps, 'onLayout'>;

export function AlertBanner({type = 'success', message, onLayout}: AlertBannerProps) {
  const inset = useTopInset();
  // The declared type does not bind values at run time. An unlisted one such as 'info' would find
  // no icon, and drawing an undefined component throws, so it is shown as 'success'.
  const knownType = isNameIn(ICON_BY_ALERT_TYPE, type) ? type : 'success';
  const Icon = ICON_BY_ALERT_TYPE[knownType];
  const colors = mapColors(knownType);
  const spoken = useAnnouncement(message, {isUrgent: true});

  return (
    <StyledAlert {...spoken} background={colors.background} inset={inset} onLayout={onLayout}>
      <Icon fill={colors.icon} width={ICON_SIZE} height={ICON_SIZE} />
      <StyledAlertText rawColor={colors.text}>{message}</StyledAlertText>
    </StyledAlert>
  );
}

/**
 * The mapper is called at once with the key 'l' and yields that spacing. The constant stands below
 * the component but is set before the first drawing.
 */
const ICON_SIZE = createStylesMapper(({spacing}) => spacing)('l');

interface BannerLook {
  background: string;
  inset: number;
}

/**
 * The inset is part of the padding, so the background also fills the strip behind the status bar:
 * an inset of 24 and a spacing.xs of 4 put the content 28 from the top.
 */
const StyledAlert = styled(View, ({spacing}: TallimoTheme, {background, inset}: BannerLook) => ({
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  flexDirection: 'row',
  alignItems: 'center',
  paddingTop: inset + spacing.xs,
  paddingBottom: spacing.xs,
  paddingHorizontal: spacing.m,
  backgroundColor: background,
}));

const StyledAlertText = styled(Text, ({spacing, typographies}) => ({
  flex: 1,
  marginLeft: spacing.m,
  fontFamily: FontTypes.Roboto700,
  ...typographies.s,
}));
