import type {ComponentType} from 'react';
import {ScrollView} from 'react-native';
import {ThemeProvider} from '../src';
import {useKitFonts} from '../src/fonts/useKitFonts';

interface GalleryPageProps {
  samples: Record<string, ComponentType>;
  /** Groups that cover the others, so they only show when asked for. */
  opensItself?: string[];
}

/** Every control in its states; `#cards` in the address shows one group. */
export function GalleryPage({samples, opensItself = []}: GalleryPageProps) {
  const isReady = useKitFonts();
  if (!isReady) return null;

  const chosen = window.location.hash.slice(1);
  const shown = Object.entries(samples).filter(([name]) => (chosen ? name === chosen : !opensItself.includes(name)));
  return (
    <ThemeProvider>
      <ScrollView style={{backgroundColor: '#F3F5F7'}}>
        {shown.map(([name, Sample]) => (
          <Sample key={name} />
        ))}
      </ScrollView>
    </ThemeProvider>
  );
}
