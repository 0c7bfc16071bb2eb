import styled from 'styled-components/native';
import Switcher from '@/components/buttons/Switcher';
import { Body2 } from '@/components/text/Typography';

type Props = {
  text: string;
  isOn: boolean;
  /** False until the setting is loaded: the switch is hidden. */
  isKnown?: boolean;
  onChange: (isOn: boolean) => void;
  /** Space above it. */
  mt: number;
  testID: string;
};

/** The switch for notifications about a followed seller or company. */
export const NotificationsRow = ({ text, isOn, isKnown = true, onChange, mt, testID }: Props) => (
  <Row style={{ marginTop: mt }}>
    <Label>{text}</Label>
    {isKnown && <Switcher value={isOn} onChange={onChange} accessibilityLabel={text} testID={testID} />}
  </Row>
);

const Row = styled.View`
  align-self: stretch;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
  min-height: 40px;
  padding: 4px 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Label = styled(Body2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
