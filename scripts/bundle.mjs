// npm run bundle: the scripts of the Android and iOS apps.

import { installDependencies } from './setup/dependencies.mjs';
import { exportPhoneClients } from './setup/exportClient.mjs';

installDependencies();
exportPhoneClients();
