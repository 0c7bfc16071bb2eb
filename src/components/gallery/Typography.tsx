import styled from 'styled-components/native';
import * as scale from '@/components/text/Typography';

const sample = 'Șapte mașini în preț, ещё';

function Cases() {
  return (
    <>
      {Object.entries(scale).map(([name, Style]) => (
        <Line key={name}>
          <Style numberOfLines={1}>{`${name} ${sample}`}</Style>
        </Line>
      ))}
      {(['regular', 'medium', 'bold', 'extra-bold', 'black'] as const).map((weight) => (
        <Line key={weight}>
          <scale.Subtitle1 weight={weight}>{`${weight} ${sample}`}</scale.Subtitle1>
        </Line>
      ))}
    </>
  );
}

// these texts have no colour and so are black: the background is light in both themes
const Line = styled.View`
  padding: 2px 8px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const entry = { title: 'Typography', Cases };
