import {elementOf} from 'native-ui-kit/layout/elementOf';
import {useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode} from 'react';
import {createPortal} from 'react-dom';
import {View} from 'react-native';

type RenderPage<Page> = (scene: {route: Page}) => ReactNode;

/**
 * In a browser the pager measures nothing while another screen covers it, and then drops the pages beside the open
 * one with all that was typed there. So they live outside of it, and it gets only their elements.
 */
export function useKeptPages<Page extends {key: string}>(
  renderPage: RenderPage<Page>,
): {renderPage: RenderPage<Page>; pages: ReactNode} {
  const [shown, setShown] = useState<{route: Page; element: HTMLElement}[]>([]);

  const keep = (route: Page) => {
    const known = shown.find((page) => page.route.key === route.key);
    if (known) return known.element;
    const element = createElement();
    setShown((pages) => [...pages, {route, element}]);
    return element;
  };

  return {
    renderPage: ({route}) => <PlaceOfPage getElement={() => keep(route)} />,
    pages: shown.map(({route, element}) => createPortal(renderPage({route}), element, route.key)),
  };
}

function createElement() {
  const element = document.createElement('div');
  Object.assign(element.style, {display: 'flex', flexDirection: 'column', flex: '1', minHeight: '0'});
  return element;
}

function PlaceOfPage({getElement}: {getElement: () => HTMLElement}) {
  const place = useRef<View>(null);

  const putIn = useEffectEvent(() => {
    const element = getElement();
    elementOf(place.current).append(element);
    return () => element.remove();
  });
  useLayoutEffect(() => putIn(), []);

  return <View ref={place} style={{flex: 1}} />;
}
