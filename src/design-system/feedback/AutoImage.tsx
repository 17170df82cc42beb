import { useEffect, useState } from 'react';
import { Image, type ImageProps, type ImageURISource } from 'react-native';

export interface AutoImageProps extends Omit<ImageProps, 'source'> {
  /** A picture of the client, or the address of another one. */
  source: number | ImageURISource;
}

/** A picture in its natural size, unless `style` has another one. */
export function AutoImage({ source, style, testID = 'auto-image', ...rest }: AutoImageProps) {
  // The platform takes known sizes, as those of the client's own pictures, by itself.
  const isSizeKnown = typeof source === 'number' || source.width !== undefined;
  const remoteSize = useRemoteSize(isSizeKnown ? undefined : source.uri);
  return (
    <Image {...rest} source={source} style={[!isSizeKnown && remoteSize, style]} testID={testID} />
  );
}

const UNKNOWN = { height: 0, width: 0 };

function useRemoteSize(uri: string | undefined) {
  const [size, setSize] = useState(UNKNOWN);
  useEffect(() => {
    if (!uri) return;
    let isShown = true;
    Image.getSize(
      uri,
      (width, height) => {
        // A slow answer may belong to an earlier picture.
        if (isShown) setSize({ height, width });
      },
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, [uri]);
  return size;
}
