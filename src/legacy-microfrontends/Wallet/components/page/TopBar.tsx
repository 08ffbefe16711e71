/*
 * Builds the header bar in two forms: a bare coloured row to fill freely, and a complete header
 * with a back button, a title and up to two actions. The complete one is made from the bare one,
 * and its buttons share one action component, so icon size and touch padding stay equal.
 */
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {Platform} from 'react-native';
import {useTopInset} from '../../utils/useTopInset';
import {FittingText} from '../FittingText';
import {Box, Row, type BoxProps} from '../foundations/Box';
import {isComponent} from '../foundations/serverValues';
import type {TextProps} from '../foundations/Text';
import {colors, spacing} from '../foundations/tokens';
import {Touchable, type TouchableProps} from '../foundations/Touchable';
import type {IconComponent} from '../icons/drawIcon';
import {GoBack} from '../icons/Interface';

interface TopBarActionProps extends TouchableProps {
  Icon: IconComponent;
  /** What screen readers say for the icon. */
  'aria-label': string;
}

interface InternalTopBarProps extends Omit<BoxProps, 'children'> {
  title?: string;
  onBackPress?: () => void;
  /**
   * Spread after the defaults, so it can replace the icon, the label or the handler of the back
   * button.
   */
  backPressProps?: Partial<TopBarActionProps>;
  actionStart?: TopBarActionProps;
  actionEnd?: TopBarActionProps;
}

const BareTopBar = (props: BoxProps) => <Row padding="xs m" background="primary.500" {...props} />;

/** Browsers have no status area that keeps the title off the edge. */
const EDGE = Platform.OS === 'web' ? spacing.xs : 0;

/** A whole header, which begins below the phone's status area. */
function InternalTopBar({
  title,
  onBackPress,
  backPressProps,
  actionStart,
  actionEnd,
  ...barProps
}: InternalTopBarProps) {
  const top = useTopInset();

  // The larger of the two paddings wins: a phone's inset of 47 stays 47, while a browser with an
  // inset of 0 gets spacing.xs. This style comes after barProps and so replaces one passed there.
  return (
    <BareTopBar align="center" {...barProps} style={{paddingTop: Math.max(top, EDGE)}}>
      <Box margin={{right: 'm'}}>
        <TopBarAction aria-label={getSpokenLabel('back')} Icon={GoBack} onPress={onBackPress} {...backPressProps} />
      </Box>
      <TopBarTitle>{title}</TopBarTitle>
      {(actionStart || actionEnd) && (
        <Row margin={{left: 'm'}}>
          {actionStart && <TopBarAction {...actionStart} />}
          {actionEnd && (
            <Box margin={{left: actionStart ? 'xs' : 0}}>
              <TopBarAction {...actionEnd} />
            </Box>
          )}
        </Row>
      )}
    </BareTopBar>
  );
}

/**
 * Adds Internal to the bare component itself, so both names refer to the same function.
 */
export const TopBar = Object.assign(BareTopBar, {Internal: InternalTopBar});

export const TOP_BAR_ACTION_ICON_PROPS = {fill: colors.neutrals[900], width: spacing.l, height: spacing.l};

/**
 * An Icon that can't be rendered leaves the button empty but pressable, where React would
 * otherwise throw.
 */
export function TopBarAction({Icon, ...touchableProps}: TopBarActionProps) {
  return (
    <Touchable padding="xs" {...touchableProps}>
      {isComponent(Icon) && <Icon {...TOP_BAR_ACTION_ICON_PROPS} />}
    </Touchable>
  );
}

/**
 * Takes the width left between the buttons, which pushes the actions to the end.
 */
export const TopBarTitle = (props: TextProps) => (
  <FittingText role="heading" size="l" color="neutrals.900" bold expand sameHeight {...props} />
);
