import {useLayoutEffect, useRef} from 'react';
import type {Text} from 'react-native';
import {elementOf} from '../layout/elementOf';
import {keepMeasured} from '../layout/keepMeasured';
import {Typography, type TypographyProps} from '../typography/Typography';

export function FittingText(props: TypographyProps) {
  const textRef = useRef<Text>(null);

  useLayoutEffect(() => {
    const element = elementOf(textRef.current);
    return keepMeasured(element, () => shrinkToFit(element));
  });

  return <Typography numberOfLines={1} {...props} ref={textRef} />;
}

function shrinkToFit(element: HTMLElement) {
  const text = document.createRange();
  text.selectNodeContents(element);
  element.style.fontSize = '';
  let fontSize = parseFloat(getComputedStyle(element).fontSize);

  // A smaller text may be given less room in its row, so one step isn't always enough.
  for (let step = 0; step < MOST_STEPS; step++) {
    const room = element.getBoundingClientRect().width / text.getBoundingClientRect().width;
    if (!(room > 0 && room < 1)) return;
    fontSize = Math.floor(fontSize * room * 10) / 10;
    element.style.fontSize = `${fontSize}px`;
  }
}

const MOST_STEPS = 8;
