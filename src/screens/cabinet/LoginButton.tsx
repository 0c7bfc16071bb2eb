/*
 * Draws the translated sign-in button inside a block of fixed height that a ref can point to; the
 * caller decides what a press does.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import Button from '@/components/buttons/Button';

type Props = {
  /** The ref of the block around the button. */
  aref?: Ref<View>;
  /** Space below it. */
  mb?: number;
  onPress: () => void;
};

/**
 * On Android collapsable={false} keeps the block as a real native view; otherwise it could be
 * flattened away and the ref couldn't be measured.
 */
export function LoginButton({ aref, mb = 0, onPress }: Props) {
  const { t } = useTranslation();

  return (
    <Block ref={aref} collapsable={false} style={{ marginBottom: mb }}>
      <FullButton text={t('enter_button')} textWeight="bold" onPress={onPress} />
    </Block>
  );
}

const Block = styled.View`
  height: 48px;
`;

const FullButton = styled(Button)`
  height: 100%;
`;
