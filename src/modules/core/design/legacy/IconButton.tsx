import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {IconButton as DrawingButton, type IconButtonProps as DrawingButtonProps} from './commons/IconButton';
import type {IconButtonIcons, IconButtonName} from './icons/IconButtonIcons';

let loadedIcons: typeof IconButtonIcons | undefined;

/** The drawings are many, so they load when the first one is shown. */
function useIcons() {
  const [icons, setIcons] = useState(() => loadedIcons);

  useEffect(() => {
    if (icons) return;
    import('./icons/IconButtonIcons').then(
      ({IconButtonIcons}) => setIcons((loadedIcons = IconButtonIcons)),
      () => {},
    );
  }, [icons]);

  return icons;
}

interface IconButtonProps extends Omit<DrawingButtonProps, 'icon'> {
  name?: IconButtonName;
}

/** The round icon button of the older screens, or its bare drawing. */
export function IconButton(props: IconButtonProps) {
  const icons = useIcons();
  const icon = icons ? props.name && icons[props.name] : NotYet;

  return <DrawingButton {...props} icon={icon} />;
}

/** Keeps a drawing's place, so that its button answers from the start. */
function NotYet({width, height}: DrawingProps) {
  return <View style={{width: Number(width ?? height), height: Number(height)}} />;
}
