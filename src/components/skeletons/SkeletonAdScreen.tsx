/*
 * Draws a pulsing placeholder of fixed shapes: a padded column of bars, and below it a block of
 * 200 px that takes the full width because it stands outside of the padding.
 */
import styled from 'styled-components/native';
import { Bar } from './Bar';
import { Pulse } from './Pulse';

export function SkeletonAdScreen() {
  return (
    <Pulse style={{ flexGrow: 1 }}>
      <Page>
        <Lines>
          <Bar $width="65%" $height={16} $top={10} />
          <Bar $width="100%" $height={16} $top={16} />
          <Bar $width="80%" $height={16} $top={16} />
          <Bar $width="40%" $height={16} $top={16} />
          <Bar $width="60%" $height={16} $top={16} />
          <Bar $width="100%" $height={40} $top={16} />
        </Lines>
        <Bar $width="100%" $height={200} $top={16} />
      </Page>
    </Pulse>
  );
}

/**
 * It can fill the height only because the `Pulse` around it grows too.
 */
const Page = styled.View`
  flex-grow: 1;
  width: 100%;
  margin-bottom: 14px;
  border-radius: 12px;
`;

const Lines = styled.View`
  padding: 0 16px;
`;
