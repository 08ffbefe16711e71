/*
 * Shows a bubble with an arrow above or below its children. While visible, the anchor's place on
 * the screen is measured into state, the bubble reports its own size through `onLayout`, and
 * `placeBubble` turns both into coordinates. A modal bubble sits in a `SystemModal` over a press
 * layer, with the anchor drawn again on top by default; otherwise it goes into the hint layer and
 * the page stays usable.
 */
import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode} from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {measureOnScreen, type Place} from '../layout/measureOnScreen';
import {noFocusRing} from '../theme/noFocusRing';
import {onAnyPress} from './anyPress';
import {InHintLayer} from './HintLayer';
import {keepInView} from './keepInView';
import {PressLayer} from './PressLayer';
import {SystemModal} from './SystemModal';
import {useSheetFocus} from './useSheetFocus';

export interface AnchoredBubbleProps {
  isVisible?: boolean;
  onClose?: () => void;
  content?: ReactNode;
  placement?: 'top' | 'bottom';
  /** Colour of the layer between the page and the bubble. */
  backgroundColor?: string;
  contentStyle?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ViewStyle>;
  /** How near the bubble may come to each edge of the screen. */
  displayInsets?: Partial<Record<'top' | 'bottom' | 'left' | 'right', number>>;
  /** Draws the anchor again above the backdrop, where it answers presses. */
  showChildInTooltip?: boolean;
  /** Without it the page goes on working: the next press anywhere closes the bubble and does its own work too. */
  isModal?: boolean;
  children?: ReactNode;
}

/**
 * Serves as the side of the arrow's square and as the gap between anchor and bubble.
 */
const ARROW = 8;

/** Points a bubble at its children while it is visible. */
export function AnchoredBubble({
  isVisible = false,
  onClose,
  content,
  placement = 'top',
  backgroundColor = 'transparent',
  contentStyle,
  arrowStyle,
  displayInsets,
  isModal = true,
  showChildInTooltip = isModal,
  children,
}: AnchoredBubbleProps) {
  const anchorRef = useRef<View>(null);
  const [anchor, setAnchor] = useState<Place>();
  // Zero height means not measured yet: the bubble is laid out with opacity 0 and the arrow is
  // held back, so neither flashes in a wrong place before `onLayout` brings the size.
  const [bubble, setBubble] = useState({width: 0, height: 0});
  const screen = useWindowDimensions();

  // Runs again when the window changes size, since the anchor's old coordinates no longer hold
  // after a rotation. What `keepInView` returns serves as the effect's cleanup.
  useLayoutEffect(() => {
    if (!isVisible) return;
    return keepInView(anchorRef.current, () => measureOnScreen(anchorRef.current, setAnchor));
  }, [isVisible, screen.width, screen.height]);

  const measureBubble = ({nativeEvent}: LayoutChangeEvent) => setBubble(nativeEvent.layout);

  // Each kind calls its own hooks, hence two components instead of a condition inside one.
  const Bubble = isModal ? ModalBubble : HintBubble;
  const renderBubble = (target: Place) => {
    const {bubbleStyle, arrow} = placeBubble({target, bubble, screen, placement, displayInsets});

    return (
      <>
        <Bubble
          onClose={onClose}
          onLayout={measureBubble}
          style={[styles.bubble, contentStyle, bubbleStyle, !bubble.height && styles.unmeasured]}
        >
          {content}
        </Bubble>
        {bubble.height > 0 && <View style={[styles.arrow, takeColor(contentStyle), arrow, arrowStyle]} />}
        {showChildInTooltip && (
          <View style={[styles.anchorCopy, {left: target.x, top: target.y, width: target.width}]}>{children}</View>
        )}
      </>
    );
  };

  return (
    <>
      <View ref={anchorRef} collapsable={false}>
        {children}
      </View>
      {isModal ? (
        <SystemModal visible={isVisible} onRequestClose={onClose}>
          <PressLayer onPress={onClose} style={{backgroundColor}} />
          {anchor && renderBubble(anchor)}
        </SystemModal>
      ) : (
        isVisible && anchor && <InHintLayer>{renderBubble(anchor)}</InHintLayer>
      )}
    </>
  );
}

type BubbleProps = ViewProps & {onClose?: () => void};

function ModalBubble({onClose, ...viewProps}: BubbleProps) {
  const bubbleRef = useSheetFocus(onClose);
  return <View ref={bubbleRef} role="tooltip" tabIndex={-1} {...viewProps} />;
}

function HintBubble({onClose, ...viewProps}: BubbleProps) {
  // Reads the newest `onClose` at the time of the press, so the effect can subscribe once per
  // mount and needs no dependencies.
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => onAnyPress(() => close()), []);
  return <View role="tooltip" {...viewProps} />;
}

/**
 * Gives the arrow the bubble's background. Flattening is needed because the style may be a nested
 * array; `arrowStyle` comes later and can still override the colour.
 */
const takeColor = (style: StyleProp<ViewStyle>) => ({backgroundColor: StyleSheet.flatten(style)?.backgroundColor});

interface Placing {
  target: Place;
  bubble: {width: number; height: number};
  screen: {width: number; height: number};
  placement: 'top' | 'bottom';
  displayInsets?: AnchoredBubbleProps['displayInsets'];
}

/** Centres the bubble on its anchor as far as the edges allow, and turns it over where its side has no room. */
function placeBubble({target, bubble, screen, placement, displayInsets}: Placing) {
  const insets = {top: 24, bottom: 24, left: 16, right: 16, ...displayInsets};
  const middle = target.x + target.width / 2;
  // The outer `max` covers a bubble wider than the room between the insets: it then starts at the
  // left inset and not further left.
  const rightmost = Math.max(screen.width - insets.right - bubble.width, insets.left);
  // On a screen 400 wide with insets of 16, a bubble of 200 and an anchor whose middle is 360,
  // centring asks for 260 but `rightmost` is 184, so 184 wins. The arrow still points at 360.
  const left = Math.min(Math.max(middle - bubble.width / 2, insets.left), rightmost);

  const above = target.y - ARROW - bubble.height;
  const below = target.y + target.height + ARROW;
  const hasRoomAbove = above >= insets.top;
  const hasRoomBelow = below + bubble.height <= screen.height - insets.bottom;
  // The preferred side gives way only when it lacks room and the other side has it. If neither has
  // room, the preference stands.
  const isAbove = placement === 'top' ? hasRoomAbove || !hasRoomBelow : !hasRoomBelow && hasRoomAbove;

  // The arrow's square is centred on the bubble's edge, so half of it sticks out towards the
  // anchor. Above, that edge is at `target.y - 8` and the square begins at `target.y - 12`.
  return {
    bubbleStyle: {left, top: isAbove ? above : below, maxWidth: screen.width - insets.left - insets.right},
    arrow: {left: middle - ARROW / 2, top: isAbove ? target.y - ARROW * 1.5 : below - ARROW / 2},
  };
}

const styles = StyleSheet.create({
  anchorCopy: {position: 'absolute'},
  bubble: {position: 'absolute', padding: 12, borderRadius: 8, ...noFocusRing},
  unmeasured: {opacity: 0},
  arrow: {position: 'absolute', width: ARROW, height: ARROW, transform: [{rotate: '45deg'}]},
});
