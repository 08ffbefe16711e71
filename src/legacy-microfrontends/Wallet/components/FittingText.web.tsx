import {useLayoutEffect, useRef} from 'react';
import {Text, type TextProps} from './foundations/Text';

export function FittingText(props: TextProps) {
  const textRef = useRef<HTMLElement>(null);
  const sizes = useRef({own: '', fitting: ''});

  useLayoutEffect(() => {
    const fit = () => textRef.current && shrinkToFit(textRef.current, sizes.current);
    fit();
    // A face that is still loading is drawn in another width first.
    document.fonts.ready.then(fit);
    window.addEventListener('resize', fit);
    // Nothing can be measured while the text is hidden, so it is done when it comes back.
    const shown = new IntersectionObserver(fit);
    if (textRef.current) shown.observe(textRef.current);
    return () => {
      window.removeEventListener('resize', fit);
      shown.disconnect();
    };
  });

  return <Text lines={1} {...props} {...{ref: textRef}} />;
}

function shrinkToFit(element: HTMLElement, sizes: {own: string; fitting: string}) {
  const {style} = element;
  // React writes a size once and then takes it to be there still.
  if (style.fontSize !== sizes.fitting) sizes.own = style.fontSize;
  style.fontSize = sizes.own;

  const {clientWidth, scrollWidth} = element;
  if (scrollWidth > clientWidth) {
    const fontSize = parseFloat(getComputedStyle(element).fontSize);
    // Rounded down, since a browser cuts a text that is too wide by a fraction.
    style.fontSize = `${Math.floor((fontSize * clientWidth * 10) / scrollWidth) / 10}px`;
  }
  sizes.fitting = style.fontSize;
}
