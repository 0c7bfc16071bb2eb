/*
 * Shows a grid of package labels: for each look, a Case with every package in the list drawn in
 * that look.
 */
import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import PackageLabel from '@/components/labels/PackageLabel';
import { PackageAlias } from '@/config/schemaTypes';
import { Case } from './Case';

/**
 * Mixes plain names, which PackageLabel looks up in lower case, with enum aliases, which it uses
 * directly. The unspecified alias has no colours of its own and gets the default ones.
 */
const packages = [
  'basic',
  'lite',
  'plus',
  'turbo',
  PackageAlias.PackageAliasTurbo,
  PackageAlias.PackageAliasUnspecified,
];

/**
 * packageTitle is left out of the type because a look is spread after it and would overwrite the
 * title.
 */
const looks: Record<string, Omit<ComponentProps<typeof PackageLabel>, 'packageTitle'>> = {
  plain: {},
  'glyph alone': { showText: false, iconSize: 16 },
  chip: { bg: true, showIcon: false },
  'chip with remaining time': { bg: true, showIcon: false, duration: '5 zile' },
  'on a picture': { bg: true, labelType: true, iconSize: 16 },
};

function Cases() {
  return Object.entries(looks).map(([name, look]) => (
    <Case key={name} name={name}>
      <Labels>
        {packages.map((title) => (
          <PackageLabel key={title} packageTitle={title} {...look} />
        ))}
      </Labels>
    </Case>
  ));
}

const Labels = styled.View`
  flex-flow: row wrap;
  gap: 12px;
`;

export const entry = { title: 'PackageLabel', Cases };
