/*
 * Renders a button that opens the modal for layout and order. It owns only the open flag, which
 * starts as false; the layout state and the facts about the search belong to the caller and are
 * passed through. The flag and its setter come after the spread props, so those can't override
 * them.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { SortViewModal, type ViewTypeProps } from './SortViewModal';

/** Opens the choice of layout and order. */
export function ViewType(props: ViewTypeProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Pressable
        aria-label={t('sort_type')}
        hitSlop={10}
        style={{ marginRight: 10 }}
        onPress={() => setIsOpen(true)}
      >
        <Icon name="arrange" size={20} color={colors.blue} />
      </Pressable>
      <SortViewModal {...props} isOpen={isOpen} setIsOpen={setIsOpen} />
    </>
  );
}
