import {useRef} from 'react';
import type {LaunchScreen} from './types';

export const createHandOver = (hide: () => void): LaunchScreen['useHandOver'] =>
  function useHandOver({backgroundColor, logo, logoWidth, logoHeight}, animate) {
    const missing = useRef(new Set(['container', 'logo']));

    const handleDrawn = (part: string) => {
      if (!missing.current.delete(part) || missing.current.size > 0) return;
      hide();
      animate();
    };

    return {
      container: {
        style: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor},
        onLayout: () => handleDrawn('container'),
      },
      logo: {
        source: logo,
        style: {width: logoWidth, height: logoHeight},
        resizeMode: 'contain',
        onLoadEnd: () => handleDrawn('logo'),
      },
    };
  };
