import { registerRootComponent } from 'expo';
import { Root } from '@shell/root/Root';

registerRootComponent(Root);
