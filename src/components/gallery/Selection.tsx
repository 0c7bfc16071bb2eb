/*
 * Runs the multiple-selection flow on two sample rows under a real header. The icon in the header
 * flips the shared mode variable, useSelection turns that into isSelecting and the selected ids,
 * and the rows and the bar are drawn from these. Pressing either action in the bar only ends the
 * selection, so the list stays complete.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Header from '@/components/screen/Header';
import { MultiActionIcon } from '@/components/selection/MultiActionIcon';
import { SelectableRow } from '@/components/selection/SelectableRow';
import { SelectionAction, SelectionBar } from '@/components/selection/SelectionBar';
import { useSelection } from '@/components/selection/useSelection';
import { Body2 } from '@/components/text/Typography';
import { phoneVar } from '@/state/scopedVars';
import { Case } from './Case';

/**
 * Created once, outside the component, because useSelection and the header icon must work on the
 * same variable. It starts as true, so the page opens with selection already on.
 */
const mode = phoneVar(true);
/**
 * A name serves as React key, selection id and label at once, so the names must be unique.
 */
const rows = ['Toyota Corolla 2019', 'Skoda Octavia 2021'];

function Cases() {
  const { t } = useTranslation();
  // The ids are the row names. With one of the two rows ticked, the bar's counter reads 1/2.
  const { isSelecting, ids, toggle, end } = useSelection<string>(mode);

  return (
    <Case isWide name="header, rows and bar" height={240}>
      <Header
        pageTitle="favorites"
        rightComponent={<MultiActionIcon open={isSelecting} onPress={() => mode(!isSelecting)} />}
      />
      {rows.map((name) => (
        <SelectableRow
          key={name}
          isSelecting={isSelecting}
          isSelected={ids.includes(name)}
          onToggle={() => toggle(name)}
          label={name}
        >
          <Row>
            <Text>{name}</Text>
          </Row>
        </SelectableRow>
      ))}
      {isSelecting && (
        <SelectionBar counter={`${ids.length}/${rows.length}`}>
          <SelectionAction text={t('remove_subscriptions')} onPress={end} />
          <SelectionAction isRed text={t('remove')} onPress={end} />
        </SelectionBar>
      )}
    </Case>
  );
}

const Row = styled.View`
  justify-content: center;
  height: 48px;
  margin: 4px 0;
  padding: 0 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Text = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

export const entry = { title: 'Selection', Cases };
