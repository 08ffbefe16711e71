/*
 * Puts the samples of this folder into one table and gives it to the GalleryPage of the native UI
 * kit, inside a SafeAreaProvider for whatever reads the insets.
 */
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {GalleryPage} from '../../../../native-ui-kit/gallery/GalleryPage';
import {builtInForms} from './BuiltInForms';
import {AvatarSamples, IconSamples, IndicatorSamples, TagSamples} from './Badges';
import {ButtonSamples} from './Buttons';
import {DrawerSamples} from './Drawers';
import {ChoiceSamples, ContentSamples, FieldSamples} from './Fields';
import {FormSamples} from './Forms';
import {FoundationSamples} from './Foundations';
import {MessageSamples} from './Messages';
import {OverlaySamples} from './Overlays';
import {PageSamples, TabSamples} from './Pages';
import {RowSamples} from './Rows';
import {StateSamples} from './States';

/**
 * The built-in forms are spread in last, so a form with the same key as a sample above would
 * replace it silently. Keep the keys distinct.
 */
const samples = {
  foundations: FoundationSamples,
  content: ContentSamples,
  buttons: ButtonSamples,
  fields: FieldSamples,
  choices: ChoiceSamples,
  form: FormSamples,
  icons: IconSamples,
  tags: TagSamples,
  avatars: AvatarSamples,
  indicators: IndicatorSamples,
  messages: MessageSamples,
  rows: RowSamples,
  states: StateSamples,
  pages: PageSamples,
  tabs: TabSamples,
  overlays: OverlaySamples,
  drawers: DrawerSamples,
  ...builtInForms,
};

export function Gallery() {
  // The names in opensItself are taken from builtInForms, so a form added there is listed without
  // a change here.
  return (
    <SafeAreaProvider>
      <GalleryPage samples={samples} opensItself={Object.keys(builtInForms)} />
    </SafeAreaProvider>
  );
}
