import {resPx} from 'native-ui-kit';
import {Box} from '../../components/foundations/Box';
import {Text} from '../../components/foundations/Text';
import {colors} from '../../components/foundations/tokens';
import {Touchable} from '../../components/foundations/Touchable';
import type {IconComponent} from '../../components/icons/drawIcon';
import type {Outcome} from './ResultScreen';

interface ResultActionProps {
  outcome: Outcome;
  Icon: IconComponent;
  /** A dark circle with a white icon, for what isn't the main way on. */
  ghost?: boolean;
  children: string;
  onPress: () => void;
}

/** A round button with its caption below, half as wide as the screen. */
export function ResultAction({outcome, Icon, ghost = false, children, onPress}: ResultActionProps) {
  const shades = colors.semantic[outcome];

  return (
    <Touchable align="center" width="50%" onPress={onPress}>
      <Box
        align="center"
        justify="center"
        width={resPx(44)}
        height={resPx(44)}
        radius={resPx(44)}
        rawBackground={ghost ? shades[900] : colors.neutrals.white}
      >
        <Icon fill={ghost ? colors.neutrals.white : shades[500]} />
      </Box>
      <Text.Sm bold wrap align="center" color="neutrals.white" margin={{top: 'xs'}}>
        {children}
      </Text.Sm>
    </Touchable>
  );
}
