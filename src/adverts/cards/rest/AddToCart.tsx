/*
 * Draws the cart button of a list card: a spinner while the advert is being added, otherwise an
 * icon that depends on whether it is in the wishlist.
 */
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';

type AddToCartProps = { onCartPress: () => void; inWishlist: boolean; loading?: boolean };

export function AddToCart({ onCartPress, inWishlist, loading = false }: AddToCartProps) {
  const { colors } = useTheme();

  return (
    <Button role="button" onPress={onCartPress}>
      {loading ? (
        <LoadingIndicator size="small" color={colors.labelColorWhite} />
      ) : (
        <Icon name={inWishlist ? 'confirm' : 'marketplace'} size={24} color={colors.labelColorWhite} />
      )}
    </Button>
  );
}

/**
 * The automatic left margin takes up the free space of the price row, which keeps the button at
 * the right end even when no price stands before it.
 */
const Button = styled.Pressable`
  align-items: center;
  justify-content: center;
  width: 36px;
  height: 32px;
  margin-left: auto;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.blue};
`;
