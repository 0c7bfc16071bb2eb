/*
 * Checks the list of form fields together with the real form hook and the real group reader; only
 * the server, navigation, sorting and the upload window are replaced. Each test describes its
 * controls, draws them through a small host and then acts on the screen or on the form directly.
 * The host publishes its form in a module variable, and the fake server records its requests in a
 * shared array, so tests can compare values, screen and traffic. Both the array and the global
 * form variables are reset before each test.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { useForm } from 'react-hook-form';
import { typePolicies } from '@/api/client/cachePolicies';
import type { UploadedFile } from '@/api/uploadFile';
import { initialCreationVars } from '@/config/adForm';
import type { AdForm, AdFormControl, AdFormValues, PackageFormValues } from '@/config/adFormTypes';
import { type Ad_FormControlGroup, ControlType, FeatureType, PriceMode, Unit } from '@/config/schemaTypes';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';
import { render } from '@/testing/render';
import { FormList } from './FormList';
import { readGroups } from './readGroups';
import type { FormErrors } from './types';
import { useAdForm } from './useAdForm';

// the test runner can't parse the library that draws it
jest.mock('@/components/text/HtmlContent', () => ({ HtmlContent: () => null }));
// Pressing a row only records the route and its parameters, which optionsPage reads back later.
jest.mock('@/routes/openRoute');
// Draws the photos as a plain list in the order of the data, so an index in a test is the photo's
// position.
jest.mock('react-native-sortables', () => ({
  Grid: ({ data, renderItem }: { data: object[]; renderItem: (place: object) => ReactNode }) =>
    data.map((item, index) => <div key={JSON.stringify(item)}>{renderItem({ item, index })}</div>),
  Handle: ({ children }: { children: ReactNode }) => children,
}));
/**
 * Set when the replaced upload window is drawn, so it can be called only after a photo field is on
 * the screen. Calling it stands for a finished upload.
 */
let onImageUpload: (files: Partial<UploadedFile>[]) => void;
jest.mock(
  '@/components/pictures/ImageUploadModal',
  () => (props: { onImageUpload: typeof onImageUpload }) => {
    onImageUpload = props.onImageUpload;
    return null;
  },
);

const required = { required: true };
const text = ControlType.ControlTypeTextboxText;

/**
 * The members come last and replace whole properties. A test that passes its own feature must
 * therefore repeat the id and type, as nothing is merged inside it.
 */
const control = (id: number, title: string, type: FeatureType, members: object = {}) => ({
  type: text,
  title,
  feature: { id, type },
  ...members,
});

/** The options for each choice of the parent. */
const localities: Record<number, string[]> = { 1: ['Chișinău', 'Codru'], 2: ['Bălți'] };
/**
 * Requests in the order in which they were sent, for all operations.
 */
const sent: { operation: string; input: Record<string, unknown> }[] = [];

/**
 * Each drawing gets a new client with an empty cache, so no test is answered from what another one
 * fetched.
 */
const gateway = () =>
  new ApolloClient({
    cache: new InMemoryCache({ typePolicies }),
    link: new ApolloLink(({ operationName: operation, variables: { input } }) => {
      sent.push({ operation, input });
      // The ids are positions in the list: parent 1 gives Chișinău as 0 and Codru as 1. A parent
      // without an entry, such as 3, gives an empty list.
      const options = (localities[input.parentId] ?? []).map((translated, id) => ({
        __typename: 'Option',
        id,
        title: { __typename: 'I18NTr', translated, i18n: null },
      }));
      // The title is what gets sent, but the objection names feature 13, the description. This
      // proves that an error goes to the field the server names.
      const responses = input.title?.includes('casino')
        ? [{ featureId: 13, errorMessage: 'Text interzis', __typename: 'Objection' }]
        : [];
      // One answer serves both operations, because the cache keeps only the fields that a query
      // selects.
      return Observable.of({
        data: {
          feature: {
            ...{
              __typename: 'Feature',
              id: input.id,
              type: null,
              parentId: null,
              childId: null,
              title: null,
            },
            options,
          },
          adPremoderate: { __typename: 'Premoderation', responses },
        },
      });
    }),
  });

/**
 * Assigned again at each drawing of the host, so tests see the form with its latest state.
 */
let form: AdForm;

function Host({ groups, values }: { groups: Ad_FormControlGroup[]; values: AdFormValues }) {
  // Read once and kept, so that the fields keep the same descriptions when the host is drawn
  // again.
  const [described] = useState(() => readGroups(groups));
  const [errors, setErrors] = useState<FormErrors>({});
  form = useAdForm(described);
  // The state is used only to run this once, during the first drawing and before the list exists,
  // so the fields start with their values.
  useState(() => form.reset(values));
  const packageForm = useForm<PackageFormValues>({ defaultValues: { agreement: false } });

  return (
    <>
      <FormList groups={described} form={form} packageForm={packageForm} errors={errors} packages={[]} />
      <button type="button" onClick={form.handleSubmit((sentValues) => setErrors(sentValues), setErrors)}>
        next
      </button>
    </>
  );
}

/**
 * Numbers 3731 and 3732 are confirmed, 3733 is not.
 */
const phones = [1, 2, 3].map((number) => ({
  phoneNumber: `373${number}`,
  nationalNumber: `${number}`,
  countryCode: '373',
  isVerified: number < 3,
}));

const draw = async (
  groups: Ad_FormControlGroup[],
  values: Record<number, unknown> = {},
  businessPlan: '' | 'pro' = '',
) => {
  // Wraps each plain value as the form stores it. The same type is used for every feature, so the
  // tests don't depend on it.
  const entries = Object.entries(values).map(([id, value]) => [id, { type: 'FEATURE_TEXT', value }]);
  render(<Host groups={groups} values={Object.fromEntries(entries)} />, {
    client: gateway(),
    user: { id: 'ana', businessPlan, phones },
  });
  // Lets effects and answers that are already due finish before the test goes on.
  await act(async () => {});
};

const currentValue = (id: number) => form.getValues(`${id}.value`);
/**
 * Replaces the whole text in one event, as pasting does, rather than adding characters one by one.
 */
const type = (title: string, typed: string) =>
  act(async () => {
    fireEvent.change(screen.getByTestId(`${title}-input`), { target: { value: typed } });
  });
/** The parameters that the page of options was opened with. */
const optionsPage = () =>
  jest.mocked(openRoute).mock.lastCall?.at(1) as unknown as {
    field: AdFormControl;
    onFieldChange: (value: unknown) => void;
  };

beforeEach(() => {
  // Emptied in place, because the fake server keeps pushing to this same array.
  sent.length = 0;
  jest.mocked(openRoute).mockReset();
  // Starting from the initial variables also undoes a language, category or animation that an
  // earlier test has set.
  setAdFormVars({ ...initialCreationVars, subcategory: { id: '659', title: '', url: '' } });
});

/**
 * The order of the units and modes matters: the expected defaults are the first of each, euro and
 * the fixed price.
 */
const price = control(2, 'Preț', FeatureType.FeaturePrice, {
  type: ControlType.ControlTypePrice,
  validator: required,
  units: [Unit.UnitEur, Unit.UnitMdl],
  priceModes: [PriceMode.PmFixed, PriceMode.PmFrom],
  measurements: [Unit.UnitHour],
});

it('shows the fields that can be edited, and changes no value by itself', async () => {
  // The price has no unit and two values are null, so a default filled in just by drawing would
  // show up in the final comparison.
  const values = { 2: { value: 12 }, 12: { ro: 'Titlul vechi' }, 13: null, 1640: { value: 15 }, 30: null };
  const flat = [
    control(12, 'Titlu', FeatureType.FeatureTitle),
    control(13, 'Descriere', FeatureType.FeatureBody),
    control(1640, 'Prețul vechi', FeatureType.FeaturePrice, { type: ControlType.ControlTypePrice }),
    control(30, 'Info', FeatureType.FeatureUnspecified, {
      type: ControlType.ControlTypeInfo,
      validator: required,
    }),
    price,
  ];
  patch(setAdFormVars, { subcategory: { id: 1404, title: '', url: '' } });
  await draw([{ title: 'Toate', controls: flat }], values);

  expect(screen.getAllByTestId(/-input$/).map((input) => input.dataset.testid)).toEqual([
    'Descriere-input',
    'Preț-input',
  ]);
  fireEvent.click(screen.getByText('next'));
  // A submission counts as submitted even if validation fails, so this waits for the attempt, not
  // for success.
  await waitFor(() => expect(form.formState.isSubmitted).toBe(true));
  const entries = Object.entries(values).map(([id, value]) => [id, { type: 'FEATURE_TEXT', value }]);
  expect(form.getValues()).toEqual(Object.fromEntries(entries));
});

it('reads numbers in all spellings, up to the greatest allowed value', async () => {
  const area = control(244, 'Suprafața', FeatureType.FeatureFloat, {
    type: ControlType.ControlTypeTextboxFloat,
  });
  const year = control(19, 'Anul', FeatureType.FeatureInt, {
    type: ControlType.ControlTypeTextboxNumeric,
    validator: { range: { min: 0, max: 2030 } },
  });
  await draw([{ title: 'Toate', controls: [price, area, year] }]);

  // The entries share one form and build on each other: a refused text falls back to what the
  // entry before it left.
  const outcomes: unknown[] = [];
  for (const [id, title, typed] of [
    [2, 'Preț', '99.99'],
    [2, 'Preț', '5 500'],
    [2, 'Preț', '0'],
    [2, 'Preț', ''],
    [19, 'Anul', '2031'],
    [244, 'Suprafața', '54,'],
    [244, 'Suprafața', '54,55'],
  ] as const) {
    await type(title, typed);
    const { value } = screen.getByTestId(`${title}-input`) as HTMLInputElement;
    outcomes.push([typed, currentValue(id).value, value]);
  }
  // A price drops its decimals but keeps the typed text. A typed 0 is refused, so 5500 stays,
  // while an empty field gives 0. 2031 is lowered to the maximum of 2030. The area keeps a
  // trailing comma while typing and one decimal, so 54,55 becomes 54.5.
  expect(outcomes).toEqual([
    ['99.99', 99, '99.99'],
    ['5 500', 5500, '5 500'],
    ['0', 5500, '5 500'],
    ['', 0, ''],
    ['2031', 2030, '2030'],
    ['54,', 54, '54,'],
    ['54,55', 54.5, '54,5'],
  ]);
});

it('keeps the last character of a code that was pasted with a blank', async () => {
  const vin = control(109, 'VIN', FeatureType.FeatureText, { validator: { range: { min: 17, max: 17 } } });
  await draw([{ title: 'Toate', controls: [vin] }]);
  // The code has 17 characters, 18 with the blank. Cutting to 17 before trimming would lose the
  // final 6.
  await type('VIN', ' WVWZZZ1KZ9W123456');
  expect(currentValue(109)).toBe('WVWZZZ1KZ9W123456');
});

it('checks fields on other pages too, and shows the error on the row that opens the page', async () => {
  const ticks = [
    control(161, 'Garanție', FeatureType.FeatureBoolean, {
      type: ControlType.ControlTypeCheckBox,
      validator: required,
    }),
    control(31, 'Detalii', FeatureType.FeatureText),
  ];
  await draw([{ title: 'Dotări', controls: ticks }]);
  // The group is drawn as a single row, so the required checkbox is validated although its own
  // input isn't on the screen.
  expect(screen.queryByTestId('Detalii-input')).toBeNull();

  fireEvent.click(screen.getByText('next'));
  expect(await screen.findByText('Completați câmpul "Garanție"')).toBeTruthy();
  fireEvent.click(screen.getByText('Dotări'));
  expect(openRoute).toHaveBeenCalledWith('creation-features-page', expect.objectContaining({ form }));
});

it('submits again after the server has refused the form', async () => {
  await draw([{ title: 'Text', controls: [control(31, 'Detalii', FeatureType.FeatureText)] }]);
  // Field 99 isn't in the form, so no field's validation would ever clear its error. The form must
  // drop such errors itself, or they would block each later submission.
  act(() => {
    form.setError('31.value', { type: 'custom', message: 'Nu se poate' });
    form.setError('99.value', { type: 'custom', message: 'Lipsește din formular' });
  });
  expect(screen.getByText('Nu se poate')).toBeTruthy();

  fireEvent.click(screen.getByText('next'));
  await waitFor(() => expect(form.formState.isSubmitSuccessful).toBe(true));
  expect(screen.queryByText('Nu se poate')).toBeNull();
});

it('keeps a text for each language, and removes the English one with the last of them', async () => {
  await draw([{ title: 'Text', controls: [control(12, 'Titlu', FeatureType.FeatureTitle)] }], {
    12: { ro: 'Casă', ru: 'Дом', en: 'House' },
  });
  await type('Titlu', '');
  // English stays as long as one of the other languages has text. It goes only when Russian is
  // emptied too.
  expect(currentValue(12)).toEqual({ ro: '', ru: 'Дом', en: 'House' });
  act(() => patch(setAdFormVars, { lang: 'ru' }));
  expect(screen.getByText('Titlu în rusă')).toBeTruthy();
  await type('Titlu', '');
  expect(currentValue(12)).toEqual({ ro: '', ru: '', en: '' });
});

// The last case has a text that is already longer than the plan's 2000 characters: the limit rises
// to its 5000, so that it isn't cut.
it.each([
  ['', 0, 2000],
  ['pro' as const, 0, 20_000],
  ['' as const, 5000, 5000],
])('lets a description of a plan "%s" that has %d characters grow to %d', async (plan, length, limit) => {
  const body = control(13, 'Descriere', FeatureType.FeatureBody);
  await draw([{ title: 'Text', controls: [body] }], { 13: { ro: 'a'.repeat(length) } }, plan as '' | 'pro');
  expect(screen.getByTestId('Descriere-input').getAttribute('maxlength')).toBe(String(limit));
});

it('lets the server check a title when the field is left, and shows its objections at their fields', async () => {
  const controls = [
    control(12, 'Titlu', FeatureType.FeatureTitle),
    control(13, 'Descriere', FeatureType.FeatureBody),
  ];
  await draw([{ title: 'Text', controls }]);
  // Leaving an empty title sends nothing.
  fireEvent.blur(screen.getByTestId('Titlu-input'));
  expect(sent).toEqual([]);

  await type('Titlu', 'casino');
  fireEvent.blur(screen.getByTestId('Descriere-input'));
  fireEvent.blur(screen.getByTestId('Titlu-input'));
  expect(await screen.findByText('Text interzis')).toBeTruthy();
  // Exactly one request: leaving the description doesn't start a check, leaving the title does.
  expect(sent).toEqual([{ operation: 'AdPremoderate', input: { title: 'casino' } }]);
  // the field's own check runs after the objection, and doesn't remove it
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(screen.getByText('Text interzis')).toBeTruthy();
  // Editing the field that carries the objection removes it, though the title that caused it is
  // unchanged.
  await type('Descriere', 'a');
  await waitFor(() => expect(screen.queryByText('Text interzis')).toBeNull());

  // the title is corrected before the answer arrives
  fireEvent.blur(screen.getByTestId('Titlu-input'));
  await type('Titlu', 'Casă');
  // The answer was about the old title, so it must not put the error back.
  expect(screen.queryByText('Text interzis')).toBeNull();
});

it('sets the default unit and mode of a price, and requires the measurement of a starting price', async () => {
  await draw([{ title: 'Preț', controls: [price] }]);
  await type('Preț', '1500');
  expect(currentValue(2)).toEqual({ value: 1500, unit: 'UNIT_EUR', mode: 'PM_FIXED' });

  // The test id ends in whether the mode is chosen, so this finds the starting price while it is
  // still off.
  fireEvent.click(screen.getByTestId('price-mode-PM_FROM-false'));
  expect(await screen.findByText('Completați câmpul "Preț pentru"')).toBeTruthy();
  fireEvent.click(screen.getByText('Preț pentru'));
  // The page of options is never drawn; calling its callback stands for choosing the hour there.
  await act(async () => optionsPage().onFieldChange({ value: 'UNIT_HOUR' }));
  await waitFor(() => expect(screen.queryByText('Completați câmpul "Preț pentru"')).toBeNull());
  expect(screen.getByText('Oră')).toBeTruthy();
});

it('offers only the options of the chosen parent, and empties the field when the parent changes', async () => {
  const list = ControlType.ControlTypeDropDownOptions;
  const controls = [
    control(7, 'Raion', FeatureType.FeatureOptions, {
      type: list,
      value: { id: 7, value: { value: 1 } },
      feature: { id: 7, type: FeatureType.FeatureOptions, options: [{ id: 1 }, { id: 2 }, { id: 3 }] },
    }),
    control(8, 'Localitate', FeatureType.FeatureOptions, {
      type: list,
      feature: {
        id: 8,
        type: FeatureType.FeatureOptions,
        parentId: 7,
        options: [{ id: 0, title: { translated: 'Cea veche' } }],
      },
    }),
  ];
  // The value 1 means Codru only under parent 1, since ids start at 0 for each parent.
  await draw([{ title: 'Adresa', controls }], { 7: { value: 1 }, 8: { value: 1 } });
  // The parent's row has the same test id and comes first, so the second one is the locality.
  const row = screen.getAllByTestId('adForm-field-measurement')[1] as HTMLElement;
  expect(await within(row).findByText('Codru')).toBeTruthy();

  await act(async () => form.setValue('7.value', { value: 2 }));
  expect(currentValue(8)).toBe('');
  await waitFor(() => expect(screen.queryByTestId('loading-indicator')).toBeNull());
  fireEvent.click(row);
  const { options } = optionsPage().field.feature;
  // The option that came with the form, "Cea veche", must not be offered once the parent's own
  // list is there.
  expect(options.map(({ title }) => title?.translated)).toEqual(['Bălți']);

  // this parent has no options: those of the previous one would be wrong
  await act(async () => form.setValue('7.value', { value: 3 }));
  await waitFor(() => expect(row.getAttribute('aria-disabled')).toBe('true'));
  // One request for each parent chosen, in that order.
  expect(sent.map(({ input }) => input.parentId)).toEqual([1, 2, 3]);

  // a draft restores both
  const draft = { 7: { value: 1 }, 8: { value: 1 } };
  const type = FeatureType.FeatureOptions;
  // Both values arrive in one reset. The change of parent must not empty the child here, unlike
  // the single change above.
  await act(async () => form.reset({ 7: { type, value: draft[7] }, 8: { type, value: draft[8] } }));
  expect(currentValue(8)).toEqual(draft[8]);
});

it('adds photos up to the limit, and lets the server check each new cover', async () => {
  const images = control(14, 'Foto', FeatureType.FeatureImages, {
    type: ControlType.ControlTypeUploadImages,
  });
  const names = Array.from({ length: 9 }, (_, index) => `${index}.jpg`);
  await draw([{ title: 'Foto', controls: [images] }], { 14: names });
  const uploaded = ['a.jpg', 'b.jpg'].map((filenameWithMetadata) => ({ filenameWithMetadata }));
  await act(async () => onImageUpload(uploaded));
  // Nine photos and two uploads make eleven, so only the first upload fits within the limit of
  // ten.
  expect(currentValue(14)).toEqual([...names, 'a.jpg']);
  expect(screen.queryByLabelText('Adaugă: Foto')).toBeNull();

  const remove = (index: number) =>
    act(async () => {
      jest.setSystemTime(Date.now() + 1000);
      fireEvent.click(screen.getAllByTestId('remove-icon-thumbnail')[index] as HTMLElement);
    });
  // The removal moves the clock, which needs fake timers, so they are set up before its first
  // call. Microtasks and timeouts stay real to let promises and waits finish.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'setTimeout'] });
  await remove(4);
  await remove(0);
  // The cover is sent only when it is new: 0.jpg stays first when the fifth photo goes and isn't
  // sent twice. Removing it makes 1.jpg the cover.
  expect(sent.map(({ input }) => input.images)).toEqual([['0.jpg'], ['1.jpg']]);

  // an animation needs two
  patch(setAdFormVars, { hasAnimation: true });
  await act(async () => form.setValue('14.value', ['1.jpg', '2.jpg']));
  await remove(1);
  // With an animation and just two photos, the press only opens a question, and the photo goes
  // after it is confirmed.
  expect(currentValue(14)).toHaveLength(2);
  await act(async () => fireEvent.click(screen.getByText('Șterge')));
  expect(currentValue(14)).toEqual(['1.jpg']);
  jest.useRealTimers();
});

it('publishes confirmed numbers in the order in which they were chosen, or none', async () => {
  const contacts = control(16, 'Contacte', FeatureType.FeatureContacts, {
    type: ControlType.ControlTypeContacts,
  });
  await draw([{ title: 'Contacte', controls: [contacts] }], { 16: { phone_numbers: ['3731', '3732'] } });
  const press = (name: string) => act(async () => screen.getByLabelText(name).click());
  await press('+373 1');
  await press('+373 1');
  await press('+373 3');
  // Switching 3731 off and on moves it behind 3732. The third number isn't confirmed, so pressing
  // it adds nothing.
  expect(currentValue(16)).toEqual({ phone_numbers: ['3732', '3731'], without_number: false });

  await press('Doar mesaje, fără număr');
  expect(currentValue(16)).toEqual({ phone_numbers: [], without_number: true });
  // Switching the option off again leaves neither a number nor the wish for none, which the field
  // reports as incomplete.
  await press('Doar mesaje, fără număr');
  expect(await screen.findByText('Completați câmpul "Contacte"')).toBeTruthy();

  // in a category that requires a phone, a seller without one can switch on a new number
  act(() => patch(setAdFormVars, { category: { id: '1155', title: '', url: '' } }));
  await act(async () => form.setValue('16.value', { phone_numbers: [], without_number: true }));
  expect(screen.queryByText('Doar mesaje, fără număr')).toBeNull();
  await press('+373 3');
  await press('+373 1');
  // The unconfirmed number is ignored again, and the first confirmed one also clears the stored
  // wish for no number.
  expect(currentValue(16)).toEqual({ phone_numbers: ['3731'], without_number: false });
});
