import styled from 'styled-components/native';

type Props = { onboardingStep: number; totalSteps: number; mt: number };

export function Stepper({ onboardingStep, totalSteps, mt }: Props) {
  return (
    <Row style={{ marginTop: mt }}>
      {Array.from({ length: totalSteps }, (_, position) => (
        <Dot key={position} $isFilled={position + 1 <= onboardingStep} />
      ))}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-self: center;
  justify-content: space-evenly;
  width: 100px;
`;

const Dot = styled.View<{ $isFilled: boolean }>`
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme, $isFilled }) => ($isFilled ? theme.colors.blue : theme.colors.systemFill3)};
`;
