/*
 * Lists the whole icon font, with a glyph in two sizes above its name. The names come from
 * `iconCharacters`, so a new icon appears here by itself.
 */
import styled from 'styled-components/native';
import Icon from '@/components/Icon';
import { type IconName, iconCharacters } from '@/components/iconName';
import { Caption1 } from '@/components/text/Typography';

/**
 * `Object.keys` is typed as `string[]`, hence the cast.
 */
function Cases() {
  return (
    <Sheet>
      {(Object.keys(iconCharacters) as IconName[]).map((name) => (
        <Cell key={name}>
          <Pair>
            <Glyph name={name} size={18} />
            <Glyph name={name} size={24} />
          </Pair>
          <Name numberOfLines={2}>{name}</Name>
        </Cell>
      ))}
    </Sheet>
  );
}

const Sheet = styled.View`
  flex-flow: row wrap;
  gap: 8px;
`;

/**
 * The pair takes about 18 + 4 + 24 = 46 of the 64, and a long name is cut after two lines.
 */
const Cell = styled.View`
  width: 64px;
  align-items: center;
`;

const Pair = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

const Glyph = styled(Icon)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Name = styled(Caption1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

export const entry = { title: 'Icon', Cases };
