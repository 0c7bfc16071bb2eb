/*
 * Tests the upload modal as a user meets it: open it, pick photos, and see what is sent, shown and
 * handed to onImageUpload. The picker, file conversion, upload, alerts and error reports are
 * mocked at the platform layer, while the modal, its upload hook and the pending photo record run
 * as they are. Before each test a Chat is rendered and its modal opened. An answer has to be
 * queued before the pick, because picking starts the upload at once.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { i18n } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { captureMessage } from '@/platform/errorReporter';
import { filePart } from '@/platform/files';
import { findLostPhotos, type PickedPhoto, pickPhotos } from '@/platform/photos';
import { upload } from '@/platform/upload';
import { render } from '@/testing/render';
import ImageUploadModal from './ImageUploadModal';
import { storePendingPhoto } from './pendingPhoto';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/errorReporter', () => ({ captureMessage: jest.fn() }));
jest.mock('@/platform/photos', () => ({
  findLostPhotos: jest.fn(),
  pickPhotos: jest.fn(),
  // A name ending in .heic stands for a photo that can't be read; the others pass through
  // unscaled.
  scalePhotosDown: async (photos: { fileName: string }[]) => ({
    files: photos.filter(({ fileName }) => !fileName.endsWith('.heic')),
    unreadable: photos.filter(({ fileName }) => fileName.endsWith('.heic')),
  }),
}));
jest.mock('@/platform/files', () => ({ filePart: jest.fn() }));
jest.mock('@/platform/upload', () => ({ upload: jest.fn() }));

type Answer = { status: number; text: string };

const answer = (body: unknown, status = 200): Answer => ({ status, text: JSON.stringify(body) });
/**
 * The picked name comes back in input.filename and the stored one in filename. extra is spread
 * last, so { url: undefined } takes a field away, as JSON.stringify drops it.
 */
const stored = (name: string, extra: object = {}) => ({
  id: `id-${name}`,
  filename: `stored-${name}`,
  input: { filename: name, extension: 'jpg', mime_type: 'image/jpeg' },
  url: { store: `https://media.example/${name}` },
  base64: { thumb: 'data:image/jpeg;base64,AA==' },
  ...extra,
});

const uploadMock = jest.mocked(upload);
const onImageUpload = jest.fn();

/**
 * Holds the visibility as a parent screen would, and shows it in the button's text: 'attach' means
 * the modal is closed.
 */
function Chat() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <button type="button" onClick={() => setIsOpen(true)}>
        {isOpen ? 'is open' : 'attach'}
      </button>
      <ImageUploadModal
        modalVisibility={isOpen}
        setModalVisibility={setIsOpen}
        selectionLimit={3}
        onImageUpload={onImageUpload}
        uploadTemplate="template"
        place="conversation with ion"
      />
    </>
  );
}

/**
 * Queues one result for the picker, then presses the library button. Without names it stands for a
 * picker that was left with no choice made.
 */
const pick = async (...names: string[]) => {
  jest
    .mocked(pickPhotos)
    .mockResolvedValueOnce(names.map((name) => ({ uri: name, fileName: name }) as PickedPhoto));
  await act(async () => fireEvent.click(await screen.findByTestId('button-open-library-images')));
};
const open = () => fireEvent.click(screen.getByText('attach'));

beforeEach(() => {
  // Clears the recorded calls but keeps implementations, so the counts below start at zero.
  jest.clearAllMocks();
  jest.mocked(filePart).mockImplementation(async ({ fileName }) => new File(['x'], fileName));
  render(<Chat />);
  open();
});

it('sends the picked photos in one request and returns the stored files', async () => {
  uploadMock.mockResolvedValueOnce(answer([stored('a.jpg'), stored('b.jpg', { url: undefined })]));
  await pick('a.jpg', 'b.jpg');
  expect(showAlert).not.toHaveBeenCalled();

  await waitFor(() => expect(screen.queryByText('attach')).toBeTruthy());
  expect(uploadMock).toHaveBeenCalledTimes(1);
  const [address, form] = uploadMock.mock.calls[0]!;
  expect(address).toMatch(/\/upload\/multi\/template$/);
  expect(form.getAll('files').map((file) => (file as File).name)).toEqual(['a.jpg', 'b.jpg']);
  // b.jpg comes back without its url and is still accepted, with storeUrl undefined.
  expect(onImageUpload.mock.calls).toEqual([
    [
      [
        expect.objectContaining({ filename: 'a.jpg', filenameWithMetadata: 'stored-a.jpg' }),
        expect.objectContaining({ filename: 'b.jpg', storeUrl: undefined }),
      ],
    ],
  ]);
});

it('shows an alert when too many photos were picked', async () => {
  uploadMock.mockResolvedValueOnce(answer([]));
  await pick('a.jpg', 'b.jpg', 'c.jpg', 'd.jpg');
  // Four were picked with a limit of 3: three are still sent, and the alert names the limit.
  expect(uploadMock.mock.calls[0]?.[1].getAll('files')).toHaveLength(3);
  expect(showAlert).toHaveBeenCalledWith('Numărul maxim de fotografii: 3');
});

it('names the photos that cannot be read, and sends the others', async () => {
  uploadMock.mockResolvedValueOnce(answer([stored('a.jpg')]));
  await pick('a.jpg', 'b.heic');
  expect(showAlert).toHaveBeenCalledWith('Nu s-a putut citi: b.heic');
  expect(onImageUpload.mock.calls).toEqual([[[expect.objectContaining({ filename: 'a.jpg' })]]]);

  open();
  await pick('c.heic');
  // Still the one call from before: with nothing readable no request is made, and the modal stays
  // ready for another choice.
  expect(uploadMock).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('button-open-camera')).toBeTruthy();
});

// Each of these must count as a failure: a status of 500 despite a list in the body, a body that
// isn't a list, and a list whose item lacks base64.
it.each([
  ['an error status with a list', answer([], 500)],
  ['no list', answer({ error: 'full' })],
  ['an item without its preview', answer([stored('a.jpg', { base64: undefined })])],
])(
  'keeps the photos when the answer to the upload is %s, and sends the same ones again',
  async (_, response) => {
    uploadMock.mockResolvedValueOnce(response);
    await pick('a.jpg', 'b.jpg');
    expect(onImageUpload).not.toHaveBeenCalled();
    expect(captureMessage).toHaveBeenCalledTimes(1);

    uploadMock.mockResolvedValueOnce(answer([stored('a.jpg'), stored('b.jpg')]));
    await act(async () => fireEvent.click(await screen.findByText(i18n.t('retry'))));
    const sent = uploadMock.mock.calls.map(([, form]) =>
      form.getAll('files').map((file) => (file as File).name),
    );
    expect(sent).toEqual([
      ['a.jpg', 'b.jpg'],
      ['a.jpg', 'b.jpg'],
    ]);
    expect(onImageUpload).toHaveBeenCalledTimes(1);
  },
);

it('accepts another photo after a failed one', async () => {
  uploadMock.mockResolvedValueOnce(answer([], 500)).mockResolvedValueOnce(answer([stored('b.jpg')]));
  await pick('a.jpg');
  // No retry here: the error view still allows a new pick, and only that photo is handed over.
  await pick('b.jpg');
  expect(onImageUpload.mock.calls).toEqual([[[expect.objectContaining({ filename: 'b.jpg' })]]]);
});

it('ignores an upload whose modal was closed, also while the next one runs', async () => {
  // The resolvers are kept so that the test decides when each answer arrives: answers[0] belongs
  // to old.jpg and answers[1] to new.jpg.
  const answers: ((response: Answer) => void)[] = [];
  uploadMock.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));

  await pick('old.jpg');
  fireEvent.click(screen.getByTestId('modal-close-button'));
  open();
  await pick('new.jpg');
  // The late answer to the discarded upload must neither reach onImageUpload nor close the
  // reopened modal or end the indicator of the running upload.
  await act(async () => answers[0]?.(answer([stored('old.jpg')])));
  expect(onImageUpload).not.toHaveBeenCalled();
  expect(screen.getByText('is open')).toBeTruthy();
  expect(screen.getByTestId('loading-indicator')).toBeTruthy();

  await act(async () => answers[1]?.(answer([stored('new.jpg')])));
  expect(onImageUpload.mock.calls).toEqual([[[expect.objectContaining({ filename: 'new.jpg' })]]]);
});

it('stays as it is when nothing was picked', async () => {
  await pick();
  expect(uploadMock).not.toHaveBeenCalled();
  expect(screen.getByTestId('button-open-camera')).toBeTruthy();
});

it.each([
  ['conversation with ion', 1],
  ['conversation with vlad', 0],
])(
  'of a photo that was taken for the %s before the system ended the app, uploads %d',
  async (place, times) => {
    // The Chat from beforeEach has to go first: a pending photo is looked for on mount, so it
    // takes a new mount to find it.
    cleanup();
    await storePendingPhoto(place);
    jest.mocked(findLostPhotos).mockResolvedValueOnce([{ uri: 'a.jpg', fileName: 'a.jpg' } as PickedPhoto]);
    uploadMock.mockResolvedValueOnce(answer([stored('a.jpg')]));
    await act(async () => render(<Chat />));
    await waitFor(() => expect(onImageUpload).toHaveBeenCalledTimes(times));
    // For another conversation the lost photos aren't even asked for.
    expect(findLostPhotos).toHaveBeenCalledTimes(times);
  },
);
