import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { View } from 'react-native';

type Area = { isCovered: boolean; setIsCovered: (isCovered: boolean) => void };

const SheetArea = createContext<Area | undefined>(undefined);

/** Wrap it around a screen's sheets and the `ContentBehindSheets`. */
export function SheetAreaProvider({ children }: { children: ReactNode }) {
  const [isCovered, setIsCovered] = useState(false);
  return <SheetArea value={{ isCovered, setIsCovered }}>{children}</SheetArea>;
}

/**
 * Hides the content behind an open sheet from phones' screen readers, which ignore `aria-modal`. Browsers respect that,
 * and ignore the properties used here.
 */
export function ContentBehindSheets({ children }: { children: ReactNode }) {
  const isCovered = !!useContext(SheetArea)?.isCovered;

  return (
    <View
      // otherwise Android flattens the view while nothing is hidden, and moves its children with each change
      collapsable={false}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      style={{ flex: 1 }}
    >
      {children}
    </View>
  );
}

/** Hides the screen's content while the sheet is open. Returns whether the sheet is part of a screen, not a route. */
export function useHideContentBehind(isCovering: boolean) {
  const setIsCovered = useContext(SheetArea)?.setIsCovered;

  useEffect(() => {
    if (!isCovering || !setIsCovered) return;
    setIsCovered(true);
    return () => setIsCovered(false);
  }, [isCovering, setIsCovered]);

  return !!setIsCovered;
}
