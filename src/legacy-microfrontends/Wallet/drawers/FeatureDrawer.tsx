import type {ReactNode} from 'react';
import {ScrollView, type ImageSourcePropType} from 'react-native';
import {Text} from '../components/foundations/Text';
import {Drawer} from '../components/overlays/Drawer';
import {DrawerFooter, DrawerHeader} from '../components/overlays/DrawerParts';
import {FeatureRows} from './FeatureRows';

export interface DrawerProps {
  open: boolean;
  onClose: () => void;
}

interface FeatureDrawerProps extends DrawerProps, React.ComponentProps<typeof FeatureRows> {
  illustration: ImageSourcePropType;
  title: ReactNode;
  description?: ReactNode;
  /** The button. */
  children?: ReactNode;
}

/** Presents a service of the wallet and leads to it. */
export function FeatureDrawer({
  open,
  onClose,
  illustration,
  title,
  description,
  features,
  color,
  children,
}: FeatureDrawerProps) {
  return (
    <Drawer isVisible={open} onDismiss={onClose} contentProps={{style: {maxHeight: '90%'}}}>
      <ScrollView style={{flexGrow: 0}}>
        <DrawerHeader.Illustration illustration={illustration}>
          <Text.L role="heading" bold wrap align="center" margin={{top: 'xs'}}>
            {title}
          </Text.L>
          {description && (
            <Text.Sm wrap align="center" margin={{top: 'xs'}}>
              {description}
            </Text.Sm>
          )}
        </DrawerHeader.Illustration>
        <FeatureRows features={features} color={color} />
      </ScrollView>
      {children && <DrawerFooter>{children}</DrawerFooter>}
    </Drawer>
  );
}
