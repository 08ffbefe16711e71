/*
 * Lays out a question as a message with an image, the caller's content and two buttons, the
 * confirming one on top. It brings no sheet of its own and keeps no state, so whoever renders it,
 * such as `ConfirmDeletion`, supplies the sheet and reacts to the callbacks.
 */
import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {ImageKey} from '@/modules/core/design/images/AppImage';
import {ModalMessage} from './ModalMessage';

interface ConfirmProps {
  image: ImageKey;
  title: string;
  subtitle?: string;
  /** What is asked about. */
  children?: ReactNode;
  ctaConfirmLabel: string;
  ctaCancelLabel: string;
  /**
   * Gives the confirming button the danger colours and also its test id, which is left out
   * otherwise.
   */
  isDelete?: boolean;
  /** What was confirmed is being done. */
  isBusy?: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** A question in a sheet, with what a yes means. */
export function Confirm({
  image,
  title,
  subtitle,
  children,
  ctaConfirmLabel,
  ctaCancelLabel,
  isDelete = false,
  isBusy = false,
  onConfirm,
  onCancel,
}: ConfirmProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // While `isBusy` is set, the confirming button shows that it is loading and the cancelling one
  // is disabled, so the question cannot be called off there halfway.
  return (
    <View style={style.column}>
      <ModalMessage img={image} title={title} subtitle={subtitle} />
      {children}
      <View style={style.buttons}>
        <PrimaryButton
          colorScheme={isDelete ? 'DANGER' : 'PRIMARY'}
          state={isBusy ? 'LOADING' : 'DEFAULT'}
          text={ctaConfirmLabel}
          testID={isDelete ? 'delete-product-button' : undefined}
          onPress={onConfirm}
        />
        <PrimaryButton colorScheme="SECONDARY" text={ctaCancelLabel} disabled={isBusy} onPress={onCancel} />
      </View>
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    column: {alignItems: 'center', gap: spacing.xs},
    buttons: {width: '100%', gap: spacing.xs, marginTop: spacing.s},
  });
