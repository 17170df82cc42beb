import type { ComponentProps } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

/** The service's own colours, on white in every theme. */
export const GoogleLogoIcon = (props: ComponentProps<typeof Svg>) => (
  <Svg width={21} height={20} viewBox="0 0 21 20" fill="none" {...props}>
    <Circle cx={10.5} cy={10} r={10} fill="#FFFFFF" />
    <Path
      d="M16 10.13c0-.41-.04-.8-.11-1.18H10.5v2.25h3.08a2.65 2.65 0 0 1-1.14 1.74v1.45h1.85A5.6 5.6 0 0 0 16 10.13Z"
      fill="#4285F4"
    />
    <Path
      d="M10.5 15.75c1.54 0 2.84-.51 3.79-1.38l-1.85-1.44a3.46 3.46 0 0 1-5.15-1.82H5.38v1.48a5.73 5.73 0 0 0 5.12 3.16Z"
      fill="#34A853"
    />
    <Path
      d="M7.29 11.1a3.43 3.43 0 0 1 0-2.2V7.42H5.38a5.76 5.76 0 0 0 0 5.16l1.91-1.48Z"
      fill="#FBBC05"
    />
    <Path
      d="M10.5 6.53c.84 0 1.59.29 2.18.85l1.64-1.63A5.5 5.5 0 0 0 10.5 4.25a5.73 5.73 0 0 0-5.12 3.17L7.29 8.9a3.42 3.42 0 0 1 3.21-2.37Z"
      fill="#EA4335"
    />
  </Svg>
);
