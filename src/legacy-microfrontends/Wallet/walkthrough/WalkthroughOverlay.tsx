import {measureOnScreen, type Place} from 'native-ui-kit/layout/measureOnScreen';
import {SystemModal} from 'native-ui-kit/overlays/SystemModal';
import {useEffect, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {colors, corners, spacing} from '../components/foundations/tokens';
import {TapWalkthrough} from './TapWalkthrough';
import {Tooltip} from './Tooltip';
import {useWalkthrough, type WalkthroughStep} from './WalkthroughContext';

/** Darkens the screen but for what the step points at, with its text beside it. */
export function WalkthroughOverlay({step}: {step: WalkthroughStep}) {
  const {stop} = useWalkthrough();
  const {width, height} = useWindowDimensions();
  const [area, setArea] = useState<Place>();

  useEffect(() => {
    measureOnScreen(step.target.current, ({x, y, width: targetWidth, height: targetHeight}) => {
      setArea({x: x - MARGIN, y: y - MARGIN, width: targetWidth + 2 * MARGIN, height: targetHeight + 2 * MARGIN});
    });
  }, [step, width, height]);

  return (
    <SystemModal accessibilityLabel={step.text} onRequestClose={stop}>
      {area && (
        <>
          <View style={StyleSheet.absoluteFill}>
            <Svg width={width} height={height}>
              <Path
                d={`M0 0H${width}V${height}H0z${drawRoundedArea(area)}`}
                fill={colors.neutrals[900]}
                fillOpacity={0.7}
                fillRule="evenodd"
              />
            </Svg>
          </View>
          <TooltipPlace area={area} />
        </>
      )}
      <TapWalkthrough />
    </SystemModal>
  );
}

function TooltipPlace({area}: {area: Place}) {
  const {width, height} = useWindowDimensions();
  const boxWidth = Math.min(width - 2 * spacing.m, WIDEST_TOOLTIP);
  const middle = area.x + area.width / 2;
  const left = Math.max(spacing.m, Math.min(middle - boxWidth / 2, width - spacing.m - boxWidth));
  const isBelow = area.y + area.height / 2 < height / 2;
  const place = isBelow ? {top: area.y + area.height + ARROW} : {bottom: height - area.y + ARROW};

  return (
    <View style={[styles.tooltip, place, {left, width: boxWidth}]}>
      <View style={[styles.arrow, {left: middle - left - ARROW / 2, [isBelow ? 'top' : 'bottom']: -ARROW / 2}]} />
      <Tooltip />
    </View>
  );
}

function drawRoundedArea({x, y, width, height}: Place) {
  const r = corners.s;
  const corner = (toX: number, toY: number) => `a${r} ${r} 0 0 1 ${toX} ${toY}`;
  return [
    `M${x + r} ${y}h${width - 2 * r}${corner(r, r)}v${height - 2 * r}${corner(-r, r)}`,
    `h${2 * r - width}${corner(-r, -r)}v${2 * r - height}${corner(r, -r)}z`,
  ].join('');
}

const MARGIN = spacing.xxs;
const ARROW = spacing.sm;
const WIDEST_TOOLTIP = 320;

const styles = StyleSheet.create({
  tooltip: {
    position: 'absolute',
    paddingTop: spacing.sm,
    paddingHorizontal: spacing.m,
    borderRadius: corners.m,
    backgroundColor: colors.semantic.info[500],
  },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    transform: [{rotate: '45deg'}],
    backgroundColor: colors.semantic.info[500],
  },
});
