import type * as Files from './files';

// the files for phones: tests resolve to the browser's otherwise
const { filePart } = jest.requireActual<typeof Files>('./files.ts');
const { default: PhoneForm } = jest.requireActual('react-native/Libraries/Network/FormData');

test('phones can read a file that is sent by a form', async () => {
  const form = new PhoneForm();
  form.append('files', await filePart({ uri: 'file:///photo.jpg', fileName: 'car.jpg', type: 'image/jpeg' }));

  // native code refuses parts without these
  expect(form.getParts()).toMatchObject([
    { uri: 'file:///photo.jpg', headers: { 'content-type': 'image/jpeg' } },
  ]);
});
