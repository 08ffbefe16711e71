import {useEffect, useRef, type CSSProperties} from 'react';
import {StyleSheet} from 'react-native';
import type {Camera, CameraViewProps} from './types';

interface DetectedCode {
  rawValue: string;
  boundingBox: DOMRectReadOnly;
}

interface Detector {
  detect(picture: HTMLVideoElement): Promise<DetectedCode[]>;
}

declare global {
  interface Window {
    /** Not every browser can read codes; the others show the picture only. */
    BarcodeDetector?: new (options: {formats: string[]}) => Detector;
  }
}

const LOOK_EVERY_MS = 250;
const formats = {'upc-a': 'upc_a', 'ean-13': 'ean_13'};

/** The picture is scaled to cover the view, so its own lengths aren't those of the screen. */
function toViewFrame({clientWidth, clientHeight, videoWidth, videoHeight}: HTMLVideoElement, box: DOMRectReadOnly) {
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  return {
    x: (clientWidth - videoWidth * scale) / 2 + box.x * scale,
    y: (clientHeight - videoHeight * scale) / 2 + box.y * scale,
    width: box.width * scale,
    height: box.height * scale,
  };
}

function CameraView({codeTypes, onCodeScanned, style}: CameraViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const handleCodes = useRef(onCodeScanned);
  const wantedFormats = codeTypes.map((type) => formats[type]).join(',');

  useEffect(() => {
    handleCodes.current = onCodeScanned;
  });

  useEffect(() => {
    const picture = video.current;
    if (!picture) return;
    const opening = navigator.mediaDevices.getUserMedia({video: {facingMode: 'environment'}});
    opening.then(
      (stream) => {
        picture.srcObject = stream;
      },
      () => {},
    );

    const detector = window.BarcodeDetector && new window.BarcodeDetector({formats: wantedFormats.split(',')});
    const look = async () => {
      if (!detector || picture.videoWidth === 0) return;
      const codes = await detector.detect(picture).catch(() => []);
      if (codes.length === 0) return;
      handleCodes.current(
        codes.map(({rawValue, boundingBox}) => ({value: rawValue, frame: toViewFrame(picture, boundingBox)})),
      );
    };
    const timer = setInterval(look, LOOK_EVERY_MS);

    return () => {
      clearInterval(timer);
      opening.then((stream) => stream.getTracks().forEach((track) => track.stop()), () => {});
    };
  }, [wantedFormats]);

  const fill = {objectFit: 'cover', ...StyleSheet.flatten(style)} as CSSProperties;
  return <video ref={video} autoPlay muted playsInline style={fill} />;
}

export const camera: Camera = {
  async hasBackCamera() {
    const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
    return devices.some(({kind}) => kind === 'videoinput');
  },
  View: CameraView,
};
