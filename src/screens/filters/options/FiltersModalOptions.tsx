/*
 * Hosts the editor of a filter with nested options as a tab navigator, with a page for each of
 * three levels. The hook is called once here, and what it returns, apart from the two header
 * handlers, goes to the pages as `editor`, so they share one selection. A page opens the next one
 * by navigating with the pressed option as a parameter, and the header, drawn in place of the tab
 * bar, leads back or applies the choice.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import styled from 'styled-components/native';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { tabPageLayout } from '@/components/tabs/TabPage';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { EditorHeader } from '../EditorHeader';
import type { LevelParams } from './editorTypes';
import { Level1 } from './Level1';
import { Level2 } from './Level2';
import { Level3 } from './Level3';
import { useFiltersTabs } from './useFiltersTabs';

/**
 * The parameters of the second and third page are optional, since both routes exist before an
 * option is opened.
 */
const Tab = createMaterialTopTabNavigator<LevelParams>();

/** The option whose children a page shows. */
const openedOption = (page?: { params?: object }) => (page?.params as LevelParams['Tab2'])?.item;

/** The editor of a filter with options. Each level of options has a page. */
export function FiltersModalOptions() {
  const { filter } = useScreenParams(ScreenNamesEnum.FILTERS_MODAL_OPTIONS);
  const { handleBack, handleApplyFilters, ...editor } = useFiltersTabs(filter);

  // With swiping off, the user can't slide to a page that has no option yet and would be blank.
  // The `key` mounts a page anew when another option is opened, so no state of the previous one is
  // carried over. The first page has no parameters, so its header falls back to the filter's
  // title.
  return (
    <SafeAreaViewContainer bottomInsetsRemove>
      <Page>
        <Tab.Navigator
          backBehavior="order"
          screenLayout={tabPageLayout}
          screenOptions={{ swipeEnabled: false, sceneStyle: { backgroundColor: 'transparent' } }}
          tabBar={({ state: { index, routes }, navigation }) => (
            <EditorHeader
              title={(openedOption(routes[index]) ?? filter)?.title?.translated}
              leftText={index === 0 ? 'close' : 'back'}
              onLeftPress={() => handleBack(index, navigation.goBack)}
              onActivate={handleApplyFilters}
            />
          )}
        >
          <Tab.Screen name="Tab1">{() => <Level1 editor={editor} />}</Tab.Screen>
          <Tab.Screen name="Tab2">
            {({ route: { params } }) =>
              params && <Level2 key={params.item.id} editor={editor} item={params.item} />
            }
          </Tab.Screen>
          <Tab.Screen name="Tab3">
            {({ route: { params } }) =>
              params && <Level3 key={params.item.id} editor={editor} item={params.item} />
            }
          </Tab.Screen>
        </Tab.Navigator>
      </Page>
    </SafeAreaViewContainer>
  );
}

/**
 * Shows through the pages, whose scenes are transparent.
 */
const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
