import { NETWORK_FAILED, REQUEST_LIMIT } from './fetch';

// the last part leaves the app long before it has left the phone, and then the service works on the files
const LONGEST_PAUSE = 3 * REQUEST_LIMIT;

/** Posts a form, however long that takes, as long as it gets on; `fetch` doesn't tell whether it does. */
export const upload = (url: string, form: FormData) =>
  new Promise<{ status: number; text: string }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout>;
    const waitOn = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), LONGEST_PAUSE);
    };

    request.upload.onprogress = waitOn;
    request.onprogress = waitOn;
    request.onload = () => resolve({ status: request.status, text: request.responseText });
    // after an answer that broke off phones keep its status
    request.onloadend = () => {
      clearTimeout(timer);
      reject(new TypeError(NETWORK_FAILED));
    };
    request.open('POST', url);
    request.send(form);
    waitOn();
  });
