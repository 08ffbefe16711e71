import {resPx, useTheme} from 'native-ui-kit';
import {drawIcon} from 'native-ui-kit/icons/drawIcon';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Divider} from '@/modules/core/design/Divider';
import {IconButton} from '@/modules/core/design/IconButton';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ReceiptFileType, useDownloadReceipt} from './useDownloadReceipt';

const ImageIcon = drawIcon(
  'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM7 8.5a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0M21 15l-5-5L5 21',
);

/** Shares the receipt of a transaction as the kind of file that the user picks. */
export function DownloadReceipt({route, navigation}: ScreenProps<'DownloadReceipt'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.shareReceipt'});
  const {spacing} = useTheme().theme;
  const [chosenType, setChosenType] = useState<ReceiptFileType>(ReceiptFileType.PDF);
  const {generateReceipt, isPending} = useDownloadReceipt({onEnd: navigation.goBack});
  const {transactionId} = route.params;

  const close = () => {
    if (!isPending) navigation.goBack();
  };
  const share = (fileType: ReceiptFileType) => {
    if (!transactionId) return;
    setChosenType(fileType);
    void generateReceipt({transactionId, fileType});
  };

  return (
    <ModalBottomSheet title={t('format')} onClose={close} modalScrollContentStyle={{gap: spacing.m}}>
      <IconButton
        icon={(color) => <ImageIcon width={resPx(24)} height={resPx(24)} color={color} />}
        title={t('image')}
        disabled={isPending}
        loading={isPending && chosenType === ReceiptFileType.JPG}
        onPress={() => share(ReceiptFileType.JPG)}
      />
      <Divider />
      <IconButton
        icon={(color) => <AppIcon name="pdf" color={color} />}
        title={t('pdf')}
        disabled={isPending}
        loading={isPending && chosenType === ReceiptFileType.PDF}
        onPress={() => share(ReceiptFileType.PDF)}
      />
    </ModalBottomSheet>
  );
}
