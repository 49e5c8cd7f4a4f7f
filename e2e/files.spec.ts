/*
 * Tries the file picker and the zoomable image on samples of the /development page. A test opens a
 * sample, sends files made in memory through the browser's own file chooser, and then checks the
 * cards or windows that result. Routes and sandbox troubles make chosen requests hang or fail, so
 * that the good and the bad outcomes can be seen side by side.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';

const open = (page: Page, sample: string) =>
  page.goto(`/development?section=files&sample=${encodeURIComponent(sample)}`);

/**
 * The content of a file is its own name. With 'Choose File' even a .pdf is sent as text/plain, and
 * any other source gives image/png, so a test that picks from elsewhere should use names of
 * images.
 */
const pick = async (page: Page, names: string[], source = 'Choose File') => {
  await page.getByRole('button', { name: 'Upload Documents' }).press('Enter');
  // Registered before the key press that brings up the chooser, or the event could be missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: source }).press('Enter');
  const mimeType = source === 'Choose File' ? 'text/plain' : 'image/png';
  await (await chooser).setFiles(names.map((name) => ({ name, mimeType, buffer: Buffer.from(name) })));
};

test('without a session, files upload side by side: one is aborted, one is cut off, one is removed', async ({
  page,
}) => {
  await page.route('**/sandbox/upload/*', async (route) => {
    const body = route.request().postData() ?? '';
    // A body that names slow.pdf matches neither branch. Its request is left without an answer,
    // which keeps that upload in progress until the test cancels it.
    if (body.includes('lost.pdf')) await route.abort();
    else if (!body.includes('slow.pdf')) await route.continue();
  });
  await open(page, 'File picker with cards');
  // All four files carry the type text/plain, so it's by its name that notes.txt is refused while
  // fine.pdf gets through.
  await pick(page, ['slow.pdf', 'lost.pdf', 'fine.pdf', 'notes.txt']);
  await expect(page.getByText("This type of file can't be uploaded: notes.txt")).toBeVisible();
  await expect(page.getByText('The connection was lost.')).toBeVisible();
  await expect(page.getByText('Uploaded: 13 May 2026')).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Uploading slow.pdf' })).toBeVisible();
  const add = page.getByRole('button', { name: 'Upload Documents' });
  await expect(add).toBeFocused();
  await expect(add).toHaveAttribute('aria-busy', 'true');
  await expect(page.locator('[aria-live]').getByText('Uploaded fine.pdf')).toBeAttached();

  await page.getByRole('button', { name: 'Cancel upload of slow.pdf' }).press('Enter');
  await page.getByTestId('confirm-delete-document').press('Enter');
  // A list of texts also fixes the number of elements, so neither the cancelled slow.pdf nor the
  // failed lost.pdf may still be there.
  await expect(page.getByTestId('document-name')).toHaveText(['fine.pdf']);
  await expect(page.getByRole('dialog')).toBeHidden();

  await page.getByRole('button', { name: 'Delete fine.pdf' }).press('Enter');
  await page.getByTestId('confirm-delete-document').press('Enter');
  await expect(page.getByTestId('document-name')).toHaveCount(0);
});

test.describe('signed in', () => {
  test.use({ as: 'halfway@renter.test' });

  test('a photo downloads in a new window, which closes if the request fails', async ({ page, context, sandbox }) => {
    await open(page, 'File picker');
    await pick(page, ['lease.png'], 'Photo Library');
    const download = page.getByRole('button', { name: 'Download lease.png' });

    await sandbox.trouble({ on: 'GET /documents/renter/download', status: 500, message: 'Storage is down.' });
    await download.click();
    await expect(page.getByText('Storage is down.')).toBeVisible();
    // The one page left is the test's own. Polling gives the download's window time to close.
    await expect.poll(() => context.pages()).toHaveLength(1);

    // Listens on the whole context, since the file is requested by the new window and not by this
    // page.
    const response = context.waitForEvent('response', (one) => one.url().includes('/sandbox/file/'));
    await download.press('Enter');
    expect((await response).headers()['content-type']).toBe('image/png');
  });
});

test('an image zooms around its centre, and one that fails to load can be retried', async ({ page }) => {
  // Aborts one request and then steps aside, so the retry gets the image.
  await page.route('**/content/*.svg', (route) => route.abort(), { times: 1 });
  await open(page, 'Zoomable image');
  await page.getByRole('button', { name: /try again|retry/i }).click();
  const box = page.getByRole('group', { name: 'Photo' });
  await page.getByRole('button', { name: 'Zoom in' }).press('Enter');
  // Content that is z times as wide as its box, scrolled to its centre, has a scrollLeft of (z −
  // 1) / 2 box widths. The expected 0.25 therefore means z = 1.5, and one digit of precision
  // allows a difference of less than 0.05.
  await expect.poll(() => box.evaluate((one) => one.scrollLeft / one.clientWidth)).toBeCloseTo(0.25, 1);
});
