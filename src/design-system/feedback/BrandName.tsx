import { Image } from 'react-native';
import { sharpPicture } from '@/platform/pictures';
import indiaText from '../../assets/splash/indiaText.png';
import vantuExcText from '../../assets/splash/vantuExcText.png';

/** The name beside the logo of the start picture. */
export const BrandName = () => (
  <>
    <Image source={sharpPicture(vantuExcText)} testID="vantu-text" />
    <Image
      source={sharpPicture(indiaText)}
      style={{ marginLeft: 10, marginTop: 15 }}
      testID="india-text"
    />
  </>
);
