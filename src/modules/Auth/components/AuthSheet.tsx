import {BottomOffCanvasModal, Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

interface AuthSheetProps {
  isVisible: boolean;
  /** Fills the square that it is given. */
  picture: ReactNode;
  title: string;
  testID?: string;
  onClose(): void;
  children: ReactNode;
}

/** A sheet with a picture and a question; what can be answered are its children. */
export function AuthSheet({isVisible, picture, title, testID, onClose, children}: AuthSheetProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <BottomOffCanvasModal
      isVisible={isVisible}
      CloseIcon={CloseIcon}
      onClose={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      accessibilityLabel={title}
      testID={testID}
    >
      <View style={style.content}>
        <View style={style.picture}>{picture}</View>
        <Typography role="heading" fontWeight="800" textStyle={style.title}>
          {title}
        </Typography>
        {children}
      </View>
    </BottomOffCanvasModal>
  );
}

const CloseIcon = () => <Icon name="RoundedCloseIcon" width={resPx(24)} height={resPx(24)} />;

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {gap: spacing.m, paddingBottom: spacing.m},
    picture: {alignSelf: 'center', width: resPx(64), height: resPx(64)},
    title: {textAlign: 'center'},
  });
