/*
 * Draws an icon button whose press sends a request; a caller's own `onPress` or `loading` takes
 * precedence.
 */
import {IconButton, type IconButtonProps} from './IconButton';
import {useFetchOnPress, type FetchProps} from './useFetchOnPress';

export function FetchIconButton(props: FetchProps & IconButtonProps) {
  const {loading, doFetch, buttonProps} = useFetchOnPress(props);
  return <IconButton loading={loading} onPress={doFetch} {...buttonProps} />;
}
