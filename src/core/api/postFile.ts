import { ExpectedError } from './failures';
import { source } from './http';

/** The error message of an aborted upload; callers don't show it. */
export const abortRequestError = 'abort request error';

/** The error message of an upload that ended without a response. */
export const connectionLostError = 'The connection was lost. Please upload this file again.';

type Upload = {
  url: string;
  /** The storage service's fields, followed by the file. */
  data: FormData;
  fileName: string;
  onProgress: (percent: number, fileName: string) => void;
  onSetAbortFunc: (abort: () => void, fileName: string) => void;
};

/** Uploads a file directly to a presigned storage URL. */
export const postFileWithProgress = ({ url, data, fileName, onProgress, onSetAbortFunc }: Upload) =>
  new Promise<void>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    request.setRequestHeader('Cache-Control', 'default');
    request.setRequestHeader('x-src', source);
    let isStopped = false;
    const stop = () => {
      isStopped = true;
      request.abort();
    };
    onSetAbortFunc(stop, fileName);
    request.upload.addEventListener('progress', ({ loaded, total }) =>
      onProgress(Math.round((loaded * 100) / total), fileName),
    );
    request.addEventListener('loadend', () => {
      if (request.status === 204) resolve();
      else if (isStopped) reject(new ExpectedError(abortRequestError));
      else reject(new ExpectedError(request.status ? String(request.status) : connectionLostError));
    });
    request.send(data);
  });
