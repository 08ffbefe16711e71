import {useIsFocused} from '@react-navigation/native';
import {SpokenText, useTheme} from 'native-ui-kit';
import {AnchoredBubble} from 'native-ui-kit/overlays/AnchoredBubble';
import {useState, type ReactNode} from 'react';
import {useWindowDimensions} from 'react-native';

export type ArrowPosition = 'left' | 'right' | 'center';

interface FeatureOnboardingTooltipV2Props {
  /** What the bubble points at. */
  children: ReactNode;
  text: string;
  shouldShow: boolean;
  onHide?: () => void;
  placement?: 'top' | 'bottom';
  arrowPosition?: ArrowPosition;
  topAdjustment?: number;
  fullScreenWidth?: boolean;
  horizontalPadding?: number;
}

const ARROW_INSET = 20;

/** A hint that shows while its screen has focus, until the next press. */
export function FeatureOnboardingTooltipV2({
  children,
  text,
  shouldShow,
  onHide,
  placement = 'top',
  arrowPosition = 'center',
  topAdjustment = 0,
  fullScreenWidth = true,
  horizontalPadding = 16,
}: FeatureOnboardingTooltipV2Props) {
  const {colors, corners, spacing} = useTheme().theme;
  const {width} = useWindowDimensions();
  const isWanted = useIsFocused() && shouldShow;
  const [isClosed, setIsClosed] = useState(false);

  // Once it is no longer wanted, it may show again later.
  if (isClosed && !isWanted) setIsClosed(false);

  const handleClose = () => {
    setIsClosed(true);
    onHide?.();
  };

  const arrowLeft = {
    left: horizontalPadding + ARROW_INSET,
    right: width - horizontalPadding - ARROW_INSET,
    center: undefined,
  }[arrowPosition];

  return (
    <AnchoredBubble
      isVisible={isWanted && !isClosed}
      onClose={handleClose}
      placement={placement}
      displayInsets={{top: 0, bottom: 0, left: horizontalPadding, right: horizontalPadding}}
      isModal={false}
      contentStyle={{
        marginTop: topAdjustment,
        padding: 0,
        borderRadius: corners.s,
        backgroundColor: colors.semantic.info.info_400,
        ...(fullScreenWidth && {width: width - 2 * horizontalPadding}),
      }}
      arrowStyle={{marginTop: topAdjustment, ...(arrowLeft !== undefined && {left: arrowLeft})}}
      content={
        <SpokenText
          variant="s"
          fontWeight="800"
          color={colors.neutrals.white}
          textStyle={{padding: spacing.s, textAlign: 'center'}}
        >
          {text}
        </SpokenText>
      }
    >
      {children}
    </AnchoredBubble>
  );
}
