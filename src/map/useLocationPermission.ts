import { useEffect } from 'react';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { askForLocation } from '@/platform/locationPermission';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Asks once for each map, and closes the screen if the user refuses. */
export function useLocationPermission() {
  const leaveScreen = useEffectEvent(useLeaveScreen());

  useEffect(() => {
    askForLocation().then(
      (isGranted) => {
        if (!isGranted) leaveScreen();
      },
      () => {},
    );
  }, []);
}
