import {Typography} from 'native-ui-kit';
import {useEffect, useState, type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {camera} from '@/platform/camera';
import type {ScannedCode} from '@/platform/camera/types';
import {ScanOverlay} from './ScanOverlay';
import {verifyCameraPermission} from './verifyCameraPermission';

interface CameraScannerProps {
  onCodeScanned: (codes: ScannedCode[]) => void;
  children?: ReactNode;
  renderNotDevice?: ReactNode;
  renderNotPermissions?: ReactNode;
}

type CameraState = 'asking' | 'notDevice' | 'notPermitted' | 'ready';

async function openCamera(): Promise<CameraState> {
  if (!(await camera.hasBackCamera())) return 'notDevice';
  return (await verifyCameraPermission()) === 'granted' ? 'ready' : 'notPermitted';
}

/** The picture of the back camera, with a window in which to hold a bar code. */
export function CameraScanner({
  onCodeScanned,
  children,
  renderNotDevice = null,
  renderNotPermissions = null,
}: CameraScannerProps) {
  const {t} = useTranslation();
  const [state, setState] = useState<CameraState>('asking');

  useEffect(() => {
    openCamera().then(setState, () => setState('notDevice'));
  }, []);

  if (state === 'notDevice') return renderNotDevice;
  if (state === 'notPermitted') return renderNotPermissions;

  return (
    <View style={styles.screen}>
      {state === 'ready' && (
        <camera.View
          style={StyleSheet.absoluteFill}
          onCodeScanned={onCodeScanned}
          onUnavailable={() => setState('notDevice')}
        />
      )}
      <ScanOverlay />
      <Typography color="white" fontWeight="800" textStyle={styles.instructions}>
        {t('commons.barcode.instructions')}
      </Typography>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: 'black'},
  // The margin keeps it clear of a message at the top of a small screen.
  instructions: {position: 'absolute', top: '8%', left: 0, right: 0, marginTop: 8, textAlign: 'center'},
});
