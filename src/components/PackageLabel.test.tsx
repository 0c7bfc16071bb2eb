/*
 * Checks the name and colour that PackageLabel gives a package: the prefix PACKAGE_ALIAS_ is
 * dropped, a small first letter becomes a capital, and turbo is red in each spelling listed.
 */
import { render, screen } from '@testing-library/react';
import { ThemeProvider } from 'styled-components/native';
import '@/i18n/i18n';
import { lightTheme } from '@/theme/themes';
import PackageLabel from './PackageLabel';

const { red, labelColor1 } = lightTheme.colors;

it.each([
  ['turbo', 'Turbo', red],
  ['TURBO', 'TURBO', red],
  ['PACKAGE_ALIAS_TURBO', 'TURBO', red],
  ['PACKAGE_ALIAS_UNSPECIFIED', 'UNSPECIFIED', labelColor1],
  ['gratuit', 'Gratuit', labelColor1],
])('shows the package %s as %s', (packageTitle, name, color) => {
  render(
    <ThemeProvider theme={lightTheme}>
      <PackageLabel packageTitle={packageTitle} duration="" showIcon={false} />
    </ThemeProvider>,
  );
  // The DOM may rewrite a colour, for instance from hex to rgb(), so the expected one passes
  // through an element too.
  const shown = document.createElement('div');
  shown.style.color = color;
  expect(screen.getByText(name).style.color).toBe(shown.style.color);
});
