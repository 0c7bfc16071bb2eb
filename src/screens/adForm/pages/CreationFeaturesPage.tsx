/*
 * Shows the fields of one group on a page of their own. The group and the form object both come
 * through the screen parameters, so the fields work on the form of the screen that opened the
 * page, and there is no save step here.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import styled from 'styled-components/native';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { ModalSheetHost } from '@/components/sheet/ModalSheet';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { FormItem } from '../FormItem';

/**
 * Stands in for both setters that FormItem expects, so a field that tries to change or mark
 * another one has no effect here. It is created once and keeps its identity between renders.
 */
const doNothing = () => {};

/** The page of a group of fields. A field changes its own value in the form, but no other ones. */
export function CreationFeaturesPage() {
  const { group, form } = useScreenParams(ScreenNamesEnum.CREATION_FEATURES_PAGE);

  useEffect(() => Keyboard.dismiss(), []);

  return (
    <SafeAreaViewContainer>
      <ModalSheetHost>
        <Header pageTitle={group.title} />
        <ScreenPressGuard>
          <Fields>
            {group.controls.map((field) => (
              <FormItem
                key={field.feature.id}
                field={field}
                form={form}
                setValue={doNothing}
                setError={doNothing}
              />
            ))}
          </Fields>
        </ScreenPressGuard>
      </ModalSheetHost>
    </SafeAreaViewContainer>
  );
}

/**
 * "handled" lets a button inside a field react to the first press while the keyboard is open.
 */
const Fields = styled.ScrollView.attrs({
  keyboardShouldPersistTaps: 'handled',
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 90 },
})`
  flex: 1;
`;
