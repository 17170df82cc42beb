import { CameraView } from 'expo-camera';
import { useCallback, useLayoutEffect, useRef } from 'react';
import type { CodeScannerProps } from './contract';

const QR_CODES = { barcodeTypes: ['qr' as const] };

/** Left alone, the camera would fetch the reader of codes from a public address. */
export async function loadReader() {
  const [{ prepareZXingModule }, { default: address }] = await Promise.all([
    import('barcode-detector'),
    import('zxing-wasm/reader/zxing_reader.wasm'),
  ]);
  await prepareZXingModule({ overrides: { locateFile: () => address }, fireImmediately: true });
}

export function BrowserScanner({ onScanned, style }: CodeScannerProps) {
  // The camera keeps calling what it was given first.
  const latest = useRef(onScanned);
  useLayoutEffect(() => {
    latest.current = onScanned;
  });
  const report = useCallback(({ data }: { data: string }) => latest.current(data), []);

  return (
    <CameraView
      barcodeScannerSettings={QR_CODES}
      facing="back"
      onBarcodeScanned={report}
      style={style}
    />
  );
}
