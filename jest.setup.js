// The test browser has no media queries; animations ask for the user's wish for less motion.
if (typeof window !== 'undefined') {
  window.matchMedia = () => ({ matches: false, addEventListener() {}, removeEventListener() {} });
  // navigators measure themselves with one
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
}

globalThis[Symbol.for('apollo.deprecations')] = true;

globalThis.requestIdleCallback ??= (work) => setTimeout(work);

// nothing is held back for a first drawing that no test waits for
if (typeof requestAnimationFrame === 'function') require('./src/platform/firstScreen').markFirstScreenShown();
