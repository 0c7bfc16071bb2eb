import styled from 'styled-components/native';
import { ExpandableBody } from '@/components/text/ExpandableBody';
import { Body2 } from '@/components/text/Typography';
import { Case } from './Case';

const sentence = 'Vând apartament cu două camere, reparație euro, mobilat, încălzire autonomă. ';
const address = 'https://www.exemplu.md/anunturi/apartamente/chisinau/botanica/42-doua-camere-reparatie-euro';

function Cases() {
  return (
    <>
      <Case name="long">
        <ExpandableBody
          minNumberOfLines={8}
          DescriptionWrapper={Description}
          descriptionText={`${sentence}Detalii: ${address} sau exemplu.md.\n${sentence.repeat(20)}`}
        />
      </Case>
      <Case name="short, centred">
        <ExpandableBody
          minNumberOfLines={8}
          DescriptionWrapper={Description}
          descriptionText={sentence}
          alignCenter
        />
      </Case>
      <Case name="long, centred">
        <ExpandableBody
          minNumberOfLines={3}
          DescriptionWrapper={Description}
          descriptionText={sentence.repeat(10)}
          alignCenter
        />
      </Case>
    </>
  );
}

const Description = styled(Body2)<{ isLink?: boolean }>`
  color: ${({ theme, isLink }) => (isLink ? theme.colors.blue : theme.colors.labelColor1)};
`;

export const entry = { title: 'ExpandableBody', Cases };
