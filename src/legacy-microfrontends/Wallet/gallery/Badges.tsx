/*
 * Draws the icons, tags, avatars and indicators of the wallet side by side, each group in a titled
 * Section. The rows and columns come from the style tables themselves: namesOf turns the keys of a
 * table into a typed list, and each key becomes a prop of one sample. A colour or size added to
 * those tables therefore shows up here without an edit.
 */
import {Avatar} from '../components/badges/Avatar';
import {avatarColors, avatarSizes, type AvatarColor} from '../components/badges/avatarStyles';
import {STATUS_INDICATOR, StatusIndicator} from '../components/badges/StatusIndicator';
import {StepIndicator} from '../components/badges/StepIndicator';
import {Tag} from '../components/badges/Tag';
import {tagColors} from '../components/badges/tagStyles';
import {Box, Row} from '../components/foundations/Box';
import {Text} from '../components/foundations/Text';
import {Icon} from '../components/icons/Icon';
import * as messageIcons from '../components/icons/messageIcons';
import {RotatedErrorIcon, RotatedTransactionIcon} from '../components/icons/rotatedIcons';
import {Section} from './Section';

/**
 * Object.keys is typed as string[], so the cast gives back the key type that props such as size
 * ask for. It holds as long as the table has no keys beyond those in its type.
 */
const namesOf = <Table extends object>(table: Table) => Object.keys(table) as (keyof Table)[];

const wrapping = {flexWrap: 'wrap', gap: 12} as const;

export function IconSamples() {
  // Spread into one table, so where two sources share a name the later one wins and only that
  // drawing is shown. The key serves as React key and as caption.
  const icons = {...Icon.Interface, ...messageIcons, RotatedTransactionIcon, RotatedErrorIcon};
  // The variable for the component has a capital because JSX reads a lower-case tag as a built-in
  // element. The second row tries the props of single icons: fill, size, and two ways to turn the
  // Chevron.
  return (
    <Section title="Icons">
      <Row style={wrapping}>
        {Object.entries(icons).map(([name, Drawing]) => (
          <Box key={name} align="center" style={{width: 76, gap: 4}}>
            <Drawing />
            <Text size="xxs" lines={1}>
              {name}
            </Text>
          </Box>
        ))}
      </Row>
      <Row style={wrapping} align="center">
        <Icon.Interface.POS fill="#CC3E33" width={48} height={48} />
        <Icon.Interface.Coins fill="#10935C" width={48} height={48} />
        <Icon.Interface.Rewards width={48} height={48} />
        <Icon.Interface.Chevron transform={[{rotateZ: '270deg'}]} />
        <Icon.Interface.Chevron rotation={180} />
      </Row>
    </Section>
  );
}

/**
 * Does nothing; the tags are given it just so that they have an onClose.
 */
const close = () => {};

export function TagSamples() {
  const {Clock} = Icon.Interface;
  // The colours are read from the primary hierarchy and used for the others too, so a colour that
  // primary lacks isn't drawn in this loop. The long text shows how a tag copes with more words
  // than usual.
  return (
    <Section title="Tag">
      {namesOf(tagColors).map((hierarchy) => (
        <Row key={hierarchy} style={wrapping}>
          {namesOf(tagColors.primary).map((color) => (
            <Tag key={color} hierarchy={hierarchy} color={color}>
              EN PROCESO
            </Tag>
          ))}
          <Tag size="sm" hierarchy={hierarchy} color="red">
            ERROR
          </Tag>
          <Tag hierarchy={hierarchy} color="green" Icon={Clock} onClose={close}>
            Enviado
          </Tag>
          <Tag size="sm" hierarchy={hierarchy} color="blue" Icon={Clock} onClose={close}>
            Enviado
          </Tag>
          <Tag hierarchy={hierarchy} color="orange" onClose={close}>
            Transferencia rechazada por el banco que recibe el dinero
          </Tag>
        </Row>
      ))}
    </Section>
  );
}

/**
 * The picture is inline, so the sample needs no network. The fill is a colour name because a bare
 * "#" in a data URI would start the fragment and cut the drawing short.
 */
const PHOTO = {
  uri: 'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="teal"/></svg>',
};

export function AvatarSamples() {
  const colors = namesOf(avatarColors) as AvatarColor[];
  // One row per size: an icon avatar in each colour, initials without and with a colour, then a
  // picture.
  return (
    <Section title="Avatar">
      {namesOf(avatarSizes).map((size) => (
        <Row key={size} align="center" style={wrapping}>
          {colors.map((color) => (
            <Avatar.Icon key={color} size={size} color={color} Icon={Icon.Interface.Transaction} />
          ))}
          <Avatar.Initials size={size}>AR</Avatar.Initials>
          <Avatar.Initials size={size} color="yellow">
            LP
          </Avatar.Initials>
          <Avatar.Image size={size} source={PHOTO} />
        </Row>
      ))}
    </Section>
  );
}

export function IndicatorSamples() {
  return (
    <Section title="StepIndicator and StatusIndicator">
      <StepIndicator total={3} selected={2} />
      <Row style={{gap: 12}}>
        <StatusIndicator status={STATUS_INDICATOR.SUCCESS} />
        <StatusIndicator status={STATUS_INDICATOR.PENDING} />
      </Row>
    </Section>
  );
}
