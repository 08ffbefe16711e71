import type {ReactNode} from 'react';
import {Avatar} from '../components/badges/Avatar';
import type {AvatarColor} from '../components/badges/avatarStyles';
import {Row} from '../components/foundations/Box';
import {Text} from '../components/foundations/Text';
import {spacing} from '../components/foundations/tokens';
import type {IconComponent} from '../components/icons/drawIcon';
import {DrawerBody} from '../components/overlays/DrawerParts';

export interface DrawerFeature {
  Icon: IconComponent;
  text: ReactNode;
}

interface FeatureRowsProps {
  features: DrawerFeature[];
  color: AvatarColor;
}

/** What a service offers, point by point. */
export function FeatureRows({features, color}: FeatureRowsProps) {
  return (
    <DrawerBody padding="m" style={{gap: spacing.sm}}>
      {features.map(({Icon, text}, index) => (
        <Row key={index} align="center">
          <Avatar.Icon Icon={Icon} size="sm" color={color} margin={{right: 'sm'}} />
          <Text.Sm wrap expand>
            {text}
          </Text.Sm>
        </Row>
      ))}
    </DrawerBody>
  );
}
