/*
 * Draws a button whose press sends a request; a caller's own `onPress` or `loading` takes
 * precedence.
 */
import {Button, type ButtonProps} from './Button';
import {useFetchOnPress, type FetchProps} from './useFetchOnPress';

export function FetchButton(props: FetchProps & ButtonProps) {
  const {loading, doFetch, buttonProps} = useFetchOnPress(props);
  return <Button loading={loading} onPress={doFetch} {...buttonProps} />;
}
