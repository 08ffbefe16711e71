import {ArrowBackV2} from 'native-ui-kit/icons/outlines';
import {useIconLabels} from '../useIconLabels';
import {lengths} from './sharedTokens';
import {IconButton} from './IconButton';

const {H, HEIGHT, W} = lengths;

interface GoBackArrowProps {
  onPress?: () => void;
  styleBackground: string;
}

export function GoBackArrow({onPress, styleBackground}: GoBackArrowProps) {
  const {back} = useIconLabels();

  return (
    <IconButton
      icon={ArrowBackV2}
      accessibilityLabel={back}
      color="#2F4559"
      height={HEIGHT.l * 1.5}
      padding={H.s * 1.2}
      backgroundColor={styleBackground}
      containerStyle={{marginLeft: W.m}}
      onPress={onPress}
    />
  );
}
