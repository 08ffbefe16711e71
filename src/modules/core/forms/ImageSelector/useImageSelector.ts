import {useState} from 'react';
import {useImagePicker, type Picture} from './useImagePicker';

export interface ImageSelection {
  value?: Partial<Picture>;
  onChange: (picture: Picture) => void;
  /** A press on the tile first calls this, to put an earlier failure aside. */
  onErrorDismiss?: () => void;
}

export function useImageSelector({value, onChange, onErrorDismiss}: ImageSelection) {
  const [showModal, setShowModal] = useState(false);
  const handleOpenModal = () => setShowModal(true);
  const handleCloseModal = () => setShowModal(false);

  return {
    ...useImagePicker({onImageSelected: onChange, confirmCallback: handleCloseModal}),
    showModal,
    handleOpenModal,
    handleCloseModal,
    handlePress() {
      onErrorDismiss?.();
      handleOpenModal();
    },
    hasImage: Boolean(value?.uri),
    imageUri: value?.uri,
  };
}
