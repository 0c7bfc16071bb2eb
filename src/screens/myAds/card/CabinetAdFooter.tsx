/*
 * Renders the lower lines of an own advert's card: the category if there is one, then the number
 * of views and the time since which the advert is listed.
 */
import { gql, type TypedDocumentNode, useQuery } from '@apollo/client';
import styled from 'styled-components/native';
import { AdViews } from '@/adverts/cards/shared/AdViews';
import { Caption1 } from '@/components/text/Typography';
import { listedSince } from '@/config/utils/listedSince';
import useDateFormat from '@/hooks/useDateFormat';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { type CabinetAdvert, categoryLine } from './cabinetAdvert';

/** Reads a local field: the list loads the views of all its adverts together. */
const GET_AD_VIEWS: TypedDocumentNode<{ adViewsLocal: number }, { id: string }> = gql`
  query GetAdViewsLocal($id: String!) {
    adViewsLocal(id: $id) @client
  }
`;

export function CabinetAdFooter({ ad }: { ad: CabinetAdvert }) {
  const [formatDate] = useDateFormat();
  const { isSmall } = useDimensionScreen();
  // `data` is undefined until the local field has a value, so `AdViews` must accept a missing
  // counter.
  const { data } = useQuery(GET_AD_VIEWS, { variables: { id: ad.id } });
  // Without a category the whole line is left out. A long one is cut to one line, at 85% of the
  // width on small screens and 95% on others.
  const category = categoryLine(ad);

  return (
    <>
      {category && (
        <Category numberOfLines={1} style={{ width: isSmall ? '85%' : '95%' }}>
          {category}
        </Category>
      )}
      <AdViews
        viewsCounter={data?.adViewsLocal}
        date={formatDate(listedSince(ad), 'dd MMM HH:mm')}
        clockSize={12}
      />
    </>
  );
}

const Category = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
