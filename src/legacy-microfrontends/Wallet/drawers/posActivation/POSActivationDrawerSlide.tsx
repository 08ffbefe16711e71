import type {ReactNode} from 'react';
import {Text} from '../../components/foundations/Text';
import {DrawerHeader} from '../../components/overlays/DrawerParts';
import {emptyPOS} from '../../illustrations';
import {FeatureRows, type DrawerFeature} from '../FeatureRows';

interface POSActivationDrawerSlideProps {
  title: string;
  description?: ReactNode;
  features: DrawerFeature[];
}

export function POSActivationDrawerSlide({title, description, features}: POSActivationDrawerSlideProps) {
  return (
    <>
      <DrawerHeader.Illustration illustration={emptyPOS}>
        <Text.L role="heading" bold wrap align="center" margin={{top: 'xs'}}>
          {title}
        </Text.L>
        {description && (
          <Text wrap align="center" margin={{top: 'xs'}}>
            {description}
          </Text>
        )}
      </DrawerHeader.Illustration>
      <FeatureRows features={features} color="green" />
    </>
  );
}
