import { useReactiveVar } from '@apollo/client';
import { memo, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { Subtitle2 } from '@/components/text/Typography';
import { Languages } from '@/i18n/i18n';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';

type Props = { multiLangFieldRef?: Ref<View> };

/** The tabs with the languages in which the advert's texts are written. */
export const FieldsLangSwither = memo(function FieldsLangSwither({ multiLangFieldRef }: Props) {
  const { t, i18n } = useTranslation();
  const { lang } = useReactiveVar(setAdFormVars);
  const languages =
    i18n.language === Languages.ru ? [Languages.ru, Languages.ro] : [Languages.ro, Languages.ru];

  return (
    <Tabs role="tablist" aria-label={t('language')}>
      {languages.map((language, index) => {
        const isActive = language === lang;
        return (
          <Tab
            key={language}
            ref={index === 1 ? multiLangFieldRef : undefined}
            role="tab"
            aria-selected={isActive}
            onPress={() => patch(setAdFormVars, { lang: language })}
            testID={`languages-${language}-${isActive}`}
            $isActive={isActive}
          >
            <Label weight="medium" $isActive={isActive}>
              {t(language === Languages.ru ? 'ru_RU' : 'ro_RO')}
            </Label>
          </Tab>
        );
      })}
    </Tabs>
  );
});

const Tabs = styled.View`
  flex-direction: row;
  margin-bottom: 12px;
`;

const Tab = styled(Pressable)<{ $isActive: boolean }>`
  flex: 1;
  height: 32px;
  align-items: center;
  justify-content: center;
  border-bottom-width: 2px;
  border-bottom-color: ${({ theme: { colors }, $isActive }) =>
    $isActive ? colors.blue : colors.notActiveBorder};
`;

const Label = styled(Subtitle2)<{ $isActive: boolean }>`
  color: ${({ theme: { colors }, $isActive }) => ($isActive ? colors.blue : colors.inputPlaceholderColor)};
`;
