/*
 * Draws a boxed message whose icon, border, background and text colour follow from one type. The
 * type is settled first, and the result then picks both the icon and the colours, so the two can't
 * disagree.
 */
import {FontTypes} from 'native-ui-kit';
import {createStylesMapper} from '../../utils/createStylesMapper';
import {styled} from '../../utils/styled';
import {Row, type BoxProps} from '../foundations/Box';
import {isNameIn} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {CloseCircleIcon, InfoCircleIcon, WarningIcon} from '../icons/messageIcons';

const ICON_BY_TYPE = {info: InfoCircleIcon, warn: WarningIcon, error: CloseCircleIcon};

const mapStylesByType = createStylesMapper(({colors: {semantic}}) => {
  const {info, warning, danger} = semantic;
  return {
    info: {color: info.info_700, borderColor: info.info_700, backgroundColor: info.info_100},
    warn: {color: warning.warning_900, borderColor: warning.warning_500, backgroundColor: warning.warning_100},
    error: {color: danger.danger_900, borderColor: danger.danger_500, backgroundColor: danger.danger_100},
  };
});

interface MessageProps extends BoxProps {
  type: keyof typeof ICON_BY_TYPE;
  withIcon?: boolean;
}

export function Message({type, withIcon = true, children, ...boxProps}: MessageProps) {
  // A type outside the table turns into 'info' here, before either lookup, so Icon is never
  // undefined.
  const knownType = isNameIn(ICON_BY_TYPE, type) ? type : 'info';
  const Icon = ICON_BY_TYPE[knownType];
  // The text colour is split off because a native view doesn't pass it down to the text inside;
  // the rest goes on the box.
  const {color, ...boxColors} = mapStylesByType(knownType);

  // The caller's style comes last in the list, so it can change single colours without losing the
  // others.
  return (
    <StyledMessage {...boxProps} style={[boxColors, boxProps.style]}>
      {withIcon && (
        <StyledIcon>
          <Icon />
        </StyledIcon>
      )}
      <StyledMessageText rawColor={color}>{children}</StyledMessageText>
    </StyledMessage>
  );
}

const StyledMessage = styled(Row, ({spacing, corners}) => ({
  alignItems: 'center',
  paddingVertical: spacing.xs,
  paddingHorizontal: spacing.m,
  borderRadius: corners.l,
  borderWidth: 2,
}));

const StyledIcon = styled(Row, ({spacing}) => ({marginRight: spacing.m}));

/**
 * With flex 1 the text takes the width the icon leaves and wraps inside it.
 */
const StyledMessageText = styled(Text, ({typographyOld}) => ({
  flex: 1,
  fontFamily: FontTypes.Roboto,
  fontSize: typographyOld.s.fontSize,
  lineHeight: typographyOld.m.lineHeight,
}));
