import {useEffect, useEffectEvent, useRef, type CSSProperties} from 'react';
import {StyleSheet} from 'react-native';
import {openReader} from './openReader';
import type {Camera, CameraViewProps} from './types';

const LOOK_EVERY_MS = 250;

/** Enough to tell the bars of a code apart; more would only take longer to read. */
const WIDEST_PICTURE = 800;

// A camera lies on its side, and a phone shows only a third of what it sees.
const wishes = {facingMode: 'environment', width: {ideal: 1920}, height: {ideal: 1080}};

/** Copies what the user sees of the video, which fills its element and so is cut at two sides. */
function copyPicture(video: HTMLVideoElement, canvas: HTMLCanvasElement) {
  const zoom = Math.max(video.clientWidth / video.videoWidth, video.clientHeight / video.videoHeight);
  const width = video.clientWidth / zoom;
  const height = video.clientHeight / zoom;
  const left = (video.videoWidth - width) / 2;
  const top = (video.videoHeight - height) / 2;

  const shrink = Math.min(1, WIDEST_PICTURE / width);
  canvas.width = Math.round(width * shrink);
  canvas.height = Math.round(height * shrink);
  const brush = canvas.getContext('2d', {willReadFrequently: true})!;
  brush.drawImage(video, left, top, width, height, 0, 0, canvas.width, canvas.height);
}

/** UPC-A is the part of EAN-13 that begins with a 0, which isn't printed. */
const toPrintedDigits = (value: string) => value.replace(/^0(?=\d{12}$)/, '');

function CameraView({onCodeScanned, onUnavailable, style}: CameraViewProps) {
  const videoRef = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onCodeScanned);
  const giveUp = useEffectEvent(onUnavailable);

  useEffect(() => {
    const video = videoRef.current!;
    const canvas = document.createElement('canvas');
    let isOpen = true;
    let opening: ReturnType<typeof openReader> | undefined;

    const look = async () => {
      if (video.videoWidth === 0 || video.clientWidth === 0) return;
      opening ??= openReader();
      const reader = await opening;
      copyPicture(video, canvas);
      const codes = await reader.detect(canvas);
      if (!isOpen || codes.length === 0) return;

      const {left, top, width} = video.getBoundingClientRect();
      const scale = width / canvas.width;
      report(
        codes.map(({rawValue, boundingBox: box}) => ({
          value: toPrintedDigits(rawValue),
          frame: {
            x: left + box.x * scale,
            y: top + box.y * scale,
            width: box.width * scale,
            height: box.height * scale,
          },
        })),
      );
    };

    const keepLooking = async () => {
      while (isOpen) {
        await look().catch(() => {
          opening = undefined;
        });
        await new Promise((resolve) => setTimeout(resolve, LOOK_EVERY_MS));
      }
    };

    const filming = navigator.mediaDevices.getUserMedia({video: wishes});
    filming.then(
      (stream) => {
        video.srcObject = stream;
        void keepLooking();
      },
      () => isOpen && giveUp(),
    );

    return () => {
      isOpen = false;
      filming.then(
        (stream) => stream.getTracks().forEach((track) => track.stop()),
        () => {},
      );
    };
  }, []);

  // Edges alone don't stretch a video.
  const fill = {width: '100%', height: '100%', objectFit: 'cover', ...StyleSheet.flatten(style)} as CSSProperties;
  return <video ref={videoRef} autoPlay muted playsInline style={fill} />;
}

export const camera: Camera = {
  isOptional: true,
  async hasBackCamera() {
    const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
    return devices.some(({kind}) => kind === 'videoinput');
  },
  View: CameraView,
};
