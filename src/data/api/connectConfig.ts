import { registerConfigPorts } from '@/config/ports';
import { useDeviceDetailsStore } from './device/deviceDetailsStore';
import { useUserStore } from './session/userStore';

/** Called at start-up: lets analytics read who the user is and which device it is. */
export function connectConfig() {
  registerConfigPorts({
    getUserDetails: () => useUserStore.getState().user,
    subscribeToUser: (onChange) => useUserStore.subscribe(onChange),
    getMobileInfo() {
      const { carrier, device, networkMode } = useDeviceDetailsStore.getState();
      return { carrier, device, networkMode: networkMode ?? undefined };
    },
  });
}
