/*
 * Shows a camera stream in a video element, searches its frames for codes and takes photos from
 * it. One effect opens the stream for the chosen side, and another polls the same element with the
 * detector, so changing the code types doesn't reopen the camera. Both mark themselves as over on
 * cleanup, because their pending promises can still settle afterwards. The first loaded frame
 * makes the shutter available.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import type { CameraShutter, CameraSide, CodeType, DetectedCode } from './camera';
import type { CameraPreviewProps } from './CameraPreview';
import { coverRect } from './coverRect';

const PAUSE_MS = 150;

export function CameraPreview({ side, codeTypes, onCodes, onProblem, shutter }: CameraPreviewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [isMirrored, setMirrored] = useState(false);
  const [isReady, setReady] = useState(false);
  // A text compares by content, so a new array with the same types doesn't restart the detection
  // loop.
  const wanted = codeTypes.join();

  const fail = useEffectEvent((error: unknown) =>
    onProblem((error as Error).name === 'NotAllowedError' ? 'refused' : 'broken'),
  );
  const report = useEffectEvent((element: HTMLVideoElement, found: FoundCode[]) => {
    const picture = { width: element.videoWidth, height: element.videoHeight };
    const view = { width: element.clientWidth, height: element.clientHeight };
    onCodes(
      found.map(({ rawValue, boundingBox }): DetectedCode => {
        // With a 1000×500 picture in a 200×200 view the scale is 0.4 and 100 points are cut off at
        // each side. A code at x 300, 100 wide, lands at x 20, 40 wide; mirrored, at x 140.
        const { x, y, ...size } = coverRect(boundingBox, picture, view, isMirrored);
        return { data: rawValue, bounds: { origin: { x, y }, size } };
      }),
    );
  });

  useEffect(() => {
    const element = video.current;
    let stream: MediaStream | undefined;
    let isOver = false;
    const stop = () => stream?.getTracks().forEach((track) => track.stop());
    openCamera(side)
      .then((opened) => {
        // Stored before the check, so that `stop` also ends a stream that opens after unmounting
        // or a change of side. Otherwise the camera would stay on.
        stream = opened;
        if (isOver || !element) return stop();
        element.srcObject = stream;
        // Follows the camera that actually opened, which can differ from the requested side.
        setMirrored(stream.getVideoTracks()[0]?.getSettings().facingMode === 'user');
      })
      .catch((error: unknown) => isOver || fail(error));
    return () => {
      isOver = true;
      stop();
    };
  }, [side]);

  useEffect(() => {
    const element = video.current;
    if (!element || !wanted) return;
    let isOver = false;
    const watch = async () => {
      const { codeDetector } = await import('./codeDetector');
      const detector = codeDetector(wanted.split(',') as CodeType[]);
      while (!isOver) {
        // Before the first frame there is nothing to detect, so the loop just waits for its next
        // turn.
        const found = element.readyState >= element.HAVE_CURRENT_DATA ? await detector.detect(element) : [];
        // Checked again because the effect may have ended during the detection.
        if (!isOver && found.length > 0) report(element, found);
        await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      }
    };
    watch().catch((error: unknown) => isOver || fail(error));
    return () => {
      isOver = true;
    };
  }, [wanted]);

  useImperativeHandle<CameraShutter | null, CameraShutter | null>(shutter, () => {
    const { current } = video;
    if (!isReady || !current) return null;
    return {
      take(quality) {
        // Pausing first makes the photo the same frame that stays on the screen.
        current.pause();
        return Promise.resolve(photoOf(current, quality));
      },
      resume: () => void current.play(),
    };
  }, [isReady]);

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      onLoadedData={() => setReady(true)}
      style={isMirrored ? mirrored : style}
    />
  );
}

/**
 * Draws the frame in the video's own size. The mirroring is a style of the element, so it doesn't
 * reach the photo.
 */
function photoOf(video: HTMLVideoElement, quality: number) {
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  // Removes the data URL's prefix up to the comma, leaving the bare base64 text.
  return canvas.toDataURL('image/jpeg', quality).replace(/^.*,/, '');
}

interface FoundCode {
  rawValue: string;
  boundingBox: DOMRectReadOnly;
}

// Pages without HTTPS have no `mediaDevices`: the resulting error is reported like a missing camera.
const openCamera = async (side: CameraSide) => {
  // Plain values are preferences, so a device with another camera or a smaller picture still
  // opens.
  const video = {
    facingMode: side === 'back' ? 'environment' : 'user',
    width: 1920,
    height: 1080,
    // Cropping to that size would narrow the field of view.
    resizeMode: 'none',
  };
  return navigator.mediaDevices.getUserMedia({ audio: false, video });
};

/** Browsers show the permission dialog by themselves when the camera opens, unless they remember a refusal. */
export const requestCameraAccess = () => Promise.resolve();

const style = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' } as const;
const mirrored = { ...style, transform: 'scaleX(-1)' };
