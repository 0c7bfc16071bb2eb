import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { View } from 'react-native';

type Area = { isCovered: boolean; setIsCovered: (isCovered: boolean) => void };

const SheetArea = createContext<Area | undefined>(undefined);

/** Goes round the sheets inside a screen and what they cover, which stands in a `BehindSheets`. */
export function SheetAreaProvider({ children }: { children: ReactNode }) {
  const [isCovered, setIsCovered] = useState(false);
  return <SheetArea value={{ isCovered, setIsCovered }}>{children}</SheetArea>;
}

/**
 * Phones know no modal view: their screen readers would go on reading the screen behind an open sheet. Browsers pass over
 * these properties, and go by the sheet's `aria-modal`.
 */
export function BehindSheets({ children }: { children: ReactNode }) {
  const isCovered = !!useContext(SheetArea)?.isCovered;

  return (
    <View
      // Android would otherwise take the view out of the tree, and move its content, with each change
      collapsable={false}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      style={{ flex: 1 }}
    >
      {children}
    </View>
  );
}

/** Tells whether the sheet lies inside a screen, rather than being one. */
export function useCoverScreen(isCovering: boolean) {
  const setIsCovered = useContext(SheetArea)?.setIsCovered;

  useEffect(() => {
    if (!isCovering || !setIsCovered) return;
    setIsCovered(true);
    return () => setIsCovered(false);
  }, [isCovering, setIsCovered]);

  return !!setIsCovered;
}
