import {useTheme} from 'native-ui-kit';
import {Divider} from '@/modules/core/design/Divider';
import {IconButton} from '@/modules/core/design/IconButton';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';

interface ImageSourceSheetProps {
  isVisible: boolean;
  title: string;
  takePhotoText: string;
  selectPhotoText: string;
  onTakePhoto: () => void;
  onSelectPhoto: () => void;
  onClose: () => void;
}

/** Asks where a picture comes from. */
export function ImageSourceSheet({
  isVisible,
  title,
  takePhotoText,
  selectPhotoText,
  onTakePhoto,
  onSelectPhoto,
  onClose,
}: ImageSourceSheetProps) {
  const {colors, spacing} = useTheme().theme;

  return (
    <ModalBottomSheet
      allowBackdrop
      isVisible={isVisible}
      title={title}
      onClose={onClose}
      modalScrollContentStyle={{gap: spacing.m, paddingTop: spacing.xs}}
    >
      <IconButton
        icon={(color) => <AppIcon name="camera" color={color} />}
        title={takePhotoText}
        onPress={onTakePhoto}
      />
      <Divider height={2} color={colors.neutrals.gray_300} />
      <IconButton
        icon={(color) => <AppIcon name="picture" color={color} />}
        title={selectPhotoText}
        testID="select-image-button"
        onPress={onSelectPhoto}
      />
    </ModalBottomSheet>
  );
}
