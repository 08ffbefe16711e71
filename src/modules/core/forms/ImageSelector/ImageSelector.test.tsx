import {act, fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {useToastStore} from '@/modules/core/toast/useToast';
import {photos} from '@/platform/photos';
import {renderInApp} from '@/testing/renderInApp';
import {ImageSelector} from './ImageSelector';
import type {Picture} from './useImagePicker';

const onChange = jest.fn();

function Form() {
  const [picture, setPicture] = useState<Picture>();
  const change = (next: Picture) => {
    setPicture(next);
    onChange(next);
  };
  return (
    <ImageSelector
      value={picture}
      onChange={change}
      title="Logo"
      modalTitle="¿De dónde?"
      takePhotoText="Cámara"
      selectPhotoText="Galería"
    />
  );
}

const choose = (source: string) => act(async () => void fireEvent.press(screen.getByText(source)));
const isSheetOpen = () => screen.queryByText('¿De dónde?') !== null;

it('keeps asking until there is a picture', async () => {
  const pick = jest.spyOn(photos, 'pick').mockResolvedValueOnce(null).mockRejectedValueOnce(new Error('Unreadable'));
  const take = jest.spyOn(photos, 'take').mockResolvedValueOnce(null);
  await renderInApp(<Form />);
  fireEvent.press(screen.getByRole('button', {name: 'Logo'}));

  await choose('Cámara');
  await choose('Galería');
  expect(useToastStore.getState().toast.isOpen).toBe(false);
  await choose('Galería');
  expect(useToastStore.getState().toast).toMatchObject({type: 'danger', isOpen: true});
  expect(isSheetOpen()).toBe(true);
  expect(onChange).not.toHaveBeenCalled();

  const photo = {uri: 'file:///pan.jpg', type: 'image/jpeg', fileName: 'pan.jpg'};
  pick.mockResolvedValueOnce(photo);
  await choose('Galería');
  expect(onChange).toHaveBeenLastCalledWith(photo);
  expect(screen.getByTestId('image-selector-image')).toHaveProp('source', {uri: photo.uri});
  expect(isSheetOpen()).toBe(false);

  fireEvent.press(screen.getByRole('button', {name: 'Logo'}));
  take.mockResolvedValueOnce({uri: 'file:///new.jpg', type: 'image/jpeg', fileName: ''});
  await choose('Cámara');
  expect(onChange).toHaveBeenLastCalledWith({uri: 'file:///new.jpg', type: 'image/jpeg'});
});
