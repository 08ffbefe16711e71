import {resPx, SpokenText, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ImageSourceSheet} from './ImageSourceSheet';
import {useImageSelector, type ImageSelection} from './useImageSelector';

interface ImageSelectorProps extends ImageSelection {
  /** Shows that something is wrong with the picture. */
  error?: boolean;
  errorMessage?: string;
  title: string;
  modalTitle: string;
  takePhotoText: string;
  selectPhotoText: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** For one more picture beside others: an empty tile shows only a plus. */
  hasAddMoreIcon?: boolean;
}

/** A tile that shows the chosen picture and lets the user choose one. */
export function ImageSelector({
  error = false,
  errorMessage,
  title,
  modalTitle,
  takePhotoText,
  selectPhotoText,
  containerStyle,
  hasAddMoreIcon = false,
  ...selection
}: ImageSelectorProps) {
  const selector = useImageSelector(selection);
  const {style} = useThemedStyleAdapter(createImageSelectorStyles, {imageError: error});

  const renderInvitation = () => {
    if (hasAddMoreIcon) return <AppIcon name="addition" color={style.plus.color} />;
    return (
      <>
        <AppIcon name={error ? 'pictureFailed' : 'picture'} size={resPx(32)} color={style.title.color} />
        <Typography variant="s" fontWeight="800" textStyle={style.title}>
          {title}
        </Typography>
      </>
    );
  };

  return (
    <View style={[style.container, containerStyle]}>
      <Pressable
        role="button"
        accessibilityLabel={title}
        style={style.tile}
        onPress={selector.handlePress}
        testID="image-selector-button"
      >
        {selector.hasImage ? (
          <AppImage source={{uri: selector.imageUri}} style={style.picture} testID="image-selector-image" />
        ) : (
          renderInvitation()
        )}
      </Pressable>
      {selector.hasImage && (
        // The tile does the same for readers and the tab key.
        <Pressable accessible={false} tabIndex={-1} style={style.edit} onPress={selector.handleOpenModal}>
          <AppIcon name="pencil" size={resPx(14)} />
        </Pressable>
      )}
      {error && errorMessage ? (
        <SpokenText variant="xs" textStyle={style.message}>
          {errorMessage}
        </SpokenText>
      ) : null}
      <ImageSourceSheet
        isVisible={selector.showModal}
        title={modalTitle}
        takePhotoText={takePhotoText}
        selectPhotoText={selectPhotoText}
        onTakePhoto={selector.handleTakePhoto}
        onSelectPhoto={selector.handleSelectPhoto}
        onClose={selector.handleCloseModal}
      />
    </View>
  );
}

const TILE = 120;
const EDIT_BUTTON = 24;

function createImageSelectorStyles({colors, corners, spacing, imageError}: TallimoTheme & {imageError: boolean}) {
  const {info, danger} = colors.semantic;

  return StyleSheet.create({
    container: {alignItems: 'flex-start', gap: spacing.xs},
    tile: {
      width: resPx(TILE),
      height: resPx(TILE),
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xxxs,
      padding: spacing.xs,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderRadius: corners.l,
      borderColor: info.info_400,
      backgroundColor: imageError ? danger.danger_100 : info.info_100,
    },
    picture: {...StyleSheet.absoluteFill, borderRadius: corners.l},
    plus: {color: info.info_500},
    title: {color: imageError ? danger.danger_900 : info.info_400, textAlign: 'center'},
    edit: {
      position: 'absolute',
      top: resPx(TILE - EDIT_BUTTON) - spacing.xxs,
      left: resPx(TILE - EDIT_BUTTON) - spacing.xxs,
      width: resPx(EDIT_BUTTON),
      height: resPx(EDIT_BUTTON),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(EDIT_BUTTON / 2),
      backgroundColor: colors.neutrals.white,
    },
    message: {color: danger.danger_500},
  });
}
