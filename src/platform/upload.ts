import { NETWORK_FAILED, REQUEST_LIMIT } from './fetch';

// long enough for the end of an upload: progress is reported before the data has left the phone, and then the service
// processes the files
const MAX_PAUSE = 3 * REQUEST_LIMIT;

/** Posts a form. It may take any time, but times out without progress, which `fetch` doesn't report. */
export const upload = (url: string, form: FormData) =>
  new Promise<{ status: number; text: string }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout>;
    const waitOn = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), MAX_PAUSE);
    };

    request.upload.onprogress = waitOn;
    request.onprogress = waitOn;
    request.onload = () => resolve({ status: request.status, text: request.responseText });
    // also after an incomplete answer, for which phones still report a status
    request.onloadend = () => {
      clearTimeout(timer);
      reject(new TypeError(NETWORK_FAILED));
    };
    request.open('POST', url);
    request.send(form);
    waitOn();
  });
