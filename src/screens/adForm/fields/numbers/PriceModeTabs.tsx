import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { Subtitle2 } from '@/components/text/Typography';
import type { PriceMode } from '@/config/schemaTypes';
import { textOf } from '@/i18n/textOf';

type Props = { modes: PriceMode[]; selected?: PriceMode; onSelect: (mode: PriceMode) => void };

export function PriceModeTabs({ modes, selected, onSelect }: Props) {
  const { t } = useTranslation();

  if (modes.length < 2) return null;
  return (
    <Tabs role="tablist" aria-label={t('price')}>
      {modes.map((mode) => {
        const isActive = mode === selected;
        return (
          <Tab
            key={mode}
            role="tab"
            aria-selected={isActive}
            onPress={() => onSelect(mode)}
            testID={`price-mode-${mode}-${isActive}`}
            $isActive={isActive}
          >
            <Label weight="medium" $isActive={isActive}>
              {textOf(t, mode)}
            </Label>
          </Tab>
        );
      })}
    </Tabs>
  );
}

const Tabs = styled.View`
  flex-direction: row;
  margin-bottom: 8px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Tab = styled(Pressable)<{ $isActive: boolean }>`
  flex: 1;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme: { colors }, $isActive }) => ($isActive ? colors.blue : colors.transparent)};
`;

const Label = styled(Subtitle2)<{ $isActive: boolean }>`
  color: ${({ theme: { colors }, $isActive }) => ($isActive ? colors.white : colors.inputPlaceholderColor)};
`;
