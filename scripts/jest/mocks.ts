import 'react-native-gesture-handler/jestSetup';
import 'react-native-unistyles/mocks';
import { setUpTests } from 'react-native-reanimated';

setUpTests();
