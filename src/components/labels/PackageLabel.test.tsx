/*
 * Checks the name and colour a package title leads to, whether it is a plain word in either case,
 * a server alias or unknown.
 */
import { screen } from '@testing-library/react';
import { render } from '@/testing/render';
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
  render(<PackageLabel packageTitle={packageTitle} duration="" showIcon={false} />);
  // The expected colour goes through an element's style too, so both sides have the same notation.
  const shown = document.createElement('div');
  shown.style.color = color;
  expect(screen.getByText(name).style.color).toBe(shown.style.color);
});
