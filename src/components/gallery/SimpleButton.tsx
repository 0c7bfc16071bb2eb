/*
 * Draws a table of buttons: a Case per type, and in it one button per state, so 6 types by 5
 * states give 30 buttons.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton, { type SimpleButtonProps } from '@/components/buttons/SimpleButton';
import { Case } from './Case';

const types = ['primary', 'success', 'light', 'simple', 'tertiary', 'secondary'];
/**
 * Each entry is spread over the type and text, so it could replace them. The minimum width of 110
 * comes after the spread and holds for all states.
 */
const states: Record<string, SimpleButtonProps> = {
  plain: {},
  'with a glyph': { icon: 'trash' },
  loading: { loading: true },
  inactive: { isActive: false, icon: 'trash' },
  big: { big: true },
};

function Cases() {
  const { t } = useTranslation();

  return types.map((type) => (
    <Case key={type} name={`${type}: ${Object.keys(states).join(', ')}`}>
      <Row>
        {Object.entries(states).map(([name, props]) => (
          <SimpleButton key={name} type={type} text={t('remove')} {...props} style={{ minWidth: 110 }} />
        ))}
      </Row>
    </Case>
  ));
}

const Row = styled.View`
  flex-flow: row wrap;
  row-gap: 8px;
`;

export const entry = { title: 'SimpleButton', Cases };
