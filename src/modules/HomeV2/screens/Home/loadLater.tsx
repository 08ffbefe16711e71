import {lazy, Suspense, type ComponentType} from 'react';
import {ScreenBoundary} from '@/modules/core/navigation/ScreenBoundary';

/** For what the Home tab needs only once it is drawn. It stays away when its code can't be loaded. */
export function loadLater<Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) {
  const Part = lazy(async (): Promise<{default: ComponentType}> => ({default: (await load())[name]}));

  return function LaterPart() {
    return (
      <ScreenBoundary name={name} fallback={null}>
        <Suspense fallback={null}>
          <Part />
        </Suspense>
      </ScreenBoundary>
    );
  };
}
