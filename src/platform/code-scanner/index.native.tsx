/*
 * Shows the back camera and passes on the text of QR codes; nothing is fetched, so the offline
 * note is ignored.
 */
import { CameraView } from 'expo-camera';
import type { CodeScannerProps } from './contract';

const QR_CODES = { barcodeTypes: ['qr' as const] };

export const CodeScanner = ({ onScanned, style }: CodeScannerProps) => (
  <CameraView
    barcodeScannerSettings={QR_CODES}
    facing="back"
    onBarcodeScanned={({ data }) => onScanned(data)}
    style={style}
  />
);
