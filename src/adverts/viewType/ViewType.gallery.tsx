/*
 * Shows the sort and layout button in two search settings for the component gallery; both cases
 * share one layout state, so switching it in one switches the other.
 */
import { useState } from 'react';
import { Case } from '@/components/gallery/Case';
import { ViewType } from './ViewType';

function Cases() {
  const [isHorizontally, setHorizontally] = useState(true);

  return (
    <>
      <Case name="beside a query">
        <ViewType {...{ isHorizontally, setHorizontally }} hasRelevanceSort />
      </Case>
      <Case name="among vacancies">
        <ViewType {...{ isHorizontally, setHorizontally }} categoryId={6146} />
      </Case>
    </>
  );
}

export const entry = { title: 'ViewType', Cases };
