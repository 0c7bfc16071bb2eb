import styled from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Caption1 } from '@/components/Typography';
import font from '../../../assets/fonts/font.json';

function Cases() {
  return (
    <Sheet>
      {font.glyphs.map(({ css }) => (
        <Cell key={css}>
          <Glyph name={css as IconName} size={24} />
          <Name numberOfLines={2}>{css}</Name>
        </Cell>
      ))}
    </Sheet>
  );
}

const Sheet = styled.View`
  flex-flow: row wrap;
  gap: 8px;
`;

const Cell = styled.View`
  width: 64px;
  align-items: center;
`;

const Glyph = styled(Icon)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Name = styled(Caption1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

export const entry = { title: 'Icon', Cases };
